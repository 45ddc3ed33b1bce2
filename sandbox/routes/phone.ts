/*
 * Serves the panel page of the phone and its script, which is joined from several files.
 */
import { readFile } from 'node:fs/promises';
import { Hono } from 'hono';
import { panel } from '../phone/panel';

/**
 * The order counts: the files are joined and run in this sequence.
 */
const SCRIPTS = ['bridge', 'owner'];

export const phoneRoutes = new Hono()
  /** The script that the phone's shell would serve. */
  .get('/phone.js', async (c) => {
    // The path is relative, so the process has to run from the folder that holds `sandbox`.
    // Reading on each request makes edits show after a reload.
    const scripts = await Promise.all(SCRIPTS.map((name) => readFile(`sandbox/phone/${name}.js`, 'utf8')));
    return c.body(scripts.join('\n'), 200, { 'Content-Type': 'text/javascript' });
  })
  .get('/sandbox/phone/', (c) => c.html(panel()));
