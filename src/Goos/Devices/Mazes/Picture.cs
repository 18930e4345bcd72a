namespace Pao.Goos;

public static class PictureBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>
        /// A picture that lacks four pieces, and each goo is one of them. Their marks are circles like "hollow BouncyGoo".
        /// When it is whole, the bath comes forth, which lies under all of it.
        /// </summary>
        /// <param name="alive">What then appears in the picture: a piece of the level's drawing, not displayed at first.</param>
        /// <param name="needs">A deed without which nobody fits.</param>
        /// <param name="hollows">Others than these, and who fits into them: null is anybody.</param>
        public HollowScript[] Picture(GameObject alive, string? needs = null, params (string Mark, string? Goo)[] hollows)
        {
            level.Kit.buttonsAtSide = -1;
            GameObject bath = level.Things.Find(LevelBuilder.Bath)!;
            (bath.IsActive, bath.Children[0].IsActive) = (false, true);
            bath.Need<GoalScript>().target = null;
            alive.Add<AlphaFader>();
            GameObject gate = level.Scene.Add("picture");
            GameObject show = level.Scene.Add("show");
            show.Add(new EnablingScript { target = bath });
            show.Add(new EnablingScript { target = alive });
            if (hollows is []) hollows = [.. GooKind.All.Select(kind => ((string, string?))("hollow " + kind.Name, kind.Name))];
            gate.Add(new TriggerGateScript { targets = [show], activationThreshold = hollows.Length });
            level.Riddle.HideSpot(LevelBuilder.Bath);
            level.Riddle.IsSolved = now => hollows.All(hollow => now.IsDone(Filled(hollow.Mark)))
                && Enumerable.Range(0, GooKind.All.Length).Select(now.PlaceOf).Distinct().Count(IsIn) == GooKind.All.Length; // one in each
            HollowScript[] pieces = [.. hollows.Select(hollow => level.Hollow(hollow.Mark, hollow.Goo, gate, needs))];
            show.Add(new PictureScript { hollows = pieces });
            return pieces;

            bool IsIn(string place) => hollows.Any(hollow => hollow.Mark == place);
        }

        HollowScript Hollow(string mark, string? goo, GameObject target, string? needs)
        {
            level.Riddle.When(mark, goo, (now, _) => needs is null || now.IsDone(needs) ? now.Do(Filled(mark)) : now);
            GameObject hollow = level.Scene.Add(mark, level.Things);
            hollow.Position = new Vector3(level.Plan.Spot(mark), 0);
            level.Area(hollow);
            GameObject glow = level.Look("glow", hollow);
            glow.IsActive = false;
            var script = hollow.Add(new HollowScript
            {
                goo = goo,
                glow = glow,
                target = target,
                sound = level.Sound("fits"),
                misfit = level.Sound("button-off"),
            });
            level.Riddle.Sign(Filled(mark), () => script.IsFilled);
            return script;
        }
    }

    /// <summary>What the riddle calls it when the right one has lain in a hollow.</summary>
    internal static string Filled(string mark) => mark + " is filled";
}
