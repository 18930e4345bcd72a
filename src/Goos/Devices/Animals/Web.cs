namespace Pao.Goos;

public static class WebBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">A line that it bars.</param>
        /// <param name="mendedUntil">Somebody mends it again and again until this is done.</param>
        public WebScript Web(string mark, string? mendedUntil = null)
        {
            string torn = mark + " torn";
            // He bursts it in passing, and is through before it is mended.
            level.Riddle.AddGate(mark, letsThrough: mendedUntil is null ? null : GooKind.Bouncy);
            level.Riddle.OpenFromSides(mark, torn, GooKind.Bouncy, (now, _) => mendedUntil is null || now.IsDone(mendedUntil));

            WebScript web = level.Net(mark);
            level.Riddle.Sign(torn, () => web.IsTorn);
            return web;
        }

        /// <summary>One that is no riddle by itself.</summary>
        internal WebScript Net(string mark)
        {
            GameObject web = level.Thing("web", mark);
            Collider2D solid = level.Bar(web, 0.5f);
            GameObject feeler = level.Feeler(web, 1.8f);
            feeler.Tag = "Explosive";
            var script = feeler.Add<WebScript>(w =>
            {
                (w.look, w.solid, w.explosionPsys) = (web.Children[0], solid, level.Crumbs(web, "shred"));
                (w.explosionSound, w.webRestoreSound) = (level.Sound("twang"), level.Sound("web"));
            });
            feeler.Add<AudioSource>();
            feeler.Add<WebHitIndicationScript>(h => (h.web, h.pSys, h.audClips) = (script, script.explosionPsys, [level.Sound("web")]));
            return script;
        }

        /// <summary>Spiders can mend it.</summary>
        internal void MakeRestorable(WebScript web)
        {
            GameObject remains = level.Scene.Add("WebRestore", web.GameObject);
            (remains.Layer, remains.IsActive) = (GooLayers.Touchable, false);
            remains.Add<CircleCollider2D>(c => (c.Radius, c.IsTrigger) = (1.2f, true));
            remains.Add<WebRestoreScript>(r => (r.targetWeb, r.effectPsys) = (web, web.explosionPsys));
            web.webRestoreObject = remains;
        }
    }
}
