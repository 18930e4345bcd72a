using static Pao.Goos.CampBushBuilding;

namespace Pao.Goos.DarkAutumn;

/// <summary>
/// The flower with the cold has come to get warm. She sneezes sparks, and green bushes are a shelter. Dry the one by the cold campfire,
/// hide behind it, and she lights her own fire.
/// </summary>
sealed class Autumn39 : Level
{
    const string Kindling = "shrub-1", Lee = "lee", Dry = "button-1";

    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = -1;
        GameObject gate = level.Door("gate", staysOpen: true), guest = level.Thing("guest", "guest");
        level.LetSneeze(guest, at: null, guest.FindAnywhere("guest-calm")!, guest.FindAnywhere("guest-sneezing")!);
        var cold = guest.Add(new ColdGuest { warm = guest.FindAnywhere("guest-warm")!, song = level.Sound("sunrise") });
        level.WhenGoosAreThere(goos => cold.goos = [.. goos.Where(goo => level.Plan.Has(goo.Name))]);
        GameObject start = level.Scene.Add("start", level.Things);
        (start.Position, start.Layer) = (new Vector3(level.Plan.Spot("start"), 0), GooLayers.Touchable);
        start.Add(new BoxCollider2D { Size = new Vector2(1, LevelPlan.Height), IsTrigger = true });
        GameObject onlookers = level.Onlookers(("rassel", "spectator-1"), ("tirra", "spectator-2"));
        start.Add(new StartTheForestBoss { boss = guest, goos = onlookers, evilFlower = Chill(level, guest) });

        ForestBossBushScript kindling = level.GreenBush(Kindling);
        level.PlainButton(Dry, kindling.dryer);
        GameObject fire = level.ColdCampfire("campfire", lightsUp: [guest, gate]);
        kindling.Need<FlameScript2>().activateParentOnActivation = true;
        kindling.GameObject.Parent!.Add(new FuseScript { next = fire, pace = 1 });
        level.GreenBush("shrub-2"); // a shelter for whoever lies on the button
        level.ShyFire("fire", afraidOf: GooKind.Sticky);

        foreach (string extra in new[] { Kindling, "shrub-2", "fire" }) level.Riddle.Extras.Add(extra);
        level.Riddle.AddSpot(Lee);
        foreach (string spot in new[] { Lee, Dry })
            level.Riddle.When(spot, null, (now, _) => now.IsPressed(Lee) && now.IsPressed(Dry) ? now.Do(Burnt(Kindling)) : now);
        level.Riddle.Open("gate", now => now.IsDone(Burnt(Kindling)));
    }

    /// <summary>Her breath in the cold air.</summary>
    static GameObject Chill(LevelBuilder level, GameObject guest)
    {
        ParticleSystem breath = level.Crumbs(guest, "breath");
        (breath.Rate, breath.PlaysByItself, breath.GameObject.IsActive) = (3, true, false);
        return breath.GameObject;
    }
}
