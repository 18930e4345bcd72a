namespace Pao.Goos.Peak;

/// <summary>The tub itself got lost. Push it home under its tap, and only then bathe.</summary>
sealed class Hybrid13 : Level
{
    public override void Build(LevelBuilder level)
    {
        GameObject bath = level.Things.Find(LevelBuilder.Bath)!, water = level.Scene.Add("water", level.Things);
        level.Button("button-1", opens: level.Door("seal", staysOpen: true));
        var tub = level.Stone("tub", blockedBy: "seal", looks: level.Stage.Piece("lost-tub"), radius: 2.5f).Need<StoneScript>();

        bath.IsActive = false;
        bath.Add(new AudioSource { Clip = level.Sound("gush"), PlayOnAwake = true });
        water.Add(new EnablingScript { target = bath });
        tub.OnArrival.Add(water, w => w.Send(Messages.Activate));
        tub.OnArrival.Add(tub, t => t.GameObject.IsActive = false);
        tub.OnArrival.Add(SlipperyIce(level), ice => ice.GameObject.IsActive = false);
    }

    /// <summary>Where the tub belongs. Whoever is too early slides off, and doesn't stand in its way.</summary>
    static RepulsionScript SlipperyIce(LevelBuilder level)
    {
        const float radius = 1.9f;
        GameObject ice = level.Scene.Add("ice", level.Things);
        (ice.Position, ice.Layer) = (new Vector3(level.Plan.Spot(LevelBuilder.Bath), 0), GooLayers.Touchable);
        ice.Add(new CircleCollider2D { Radius = radius, IsTrigger = true });
        level.Plan.AddLine("ice", level.Plan.Spot(LevelBuilder.Bath), level.Plan.Spot(LevelBuilder.Bath) + Vector2.UnitX / 10);
        level.Riddle.Open("ice", now => now.IsDone(StoneBuilding.StoneIsThere("tub")));
        return ice.Add(new RepulsionScript { forceMultiplier = 150 });
    }
}
