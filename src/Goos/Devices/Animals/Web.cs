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
            var script = feeler.Add(new WebScript
            {
                look = web.Children[0],
                solid = solid,
                explosionPsys = level.Crumbs(web, "shred"),
                explosionSound = level.Sound("twang"),
                webRestoreSound = level.Sound("web"),
            });
            feeler.Add<AudioSource>();
            feeler.Add(new WebHitIndicationScript { web = script, pSys = script.explosionPsys, audClips = [level.Sound("web")] });
            return script;
        }

        /// <summary>Spiders can mend it.</summary>
        internal void MakeRestorable(WebScript web)
        {
            GameObject remains = level.Scene.Add("WebRestore", web.GameObject);
            (remains.Layer, remains.IsActive) = (GooLayers.Touchable, false);
            remains.Add(new CircleCollider2D { Radius = 1.2f, IsTrigger = true });
            remains.Add(new WebRestoreScript { targetWeb = web, effectPsys = web.explosionPsys });
            web.webRestoreObject = remains;
        }
    }
}
