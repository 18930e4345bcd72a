namespace Pao.Goos.Beach;

/// <summary>The giant oyster wants four pearls at once, and each goo can carry only one.</summary>
sealed class Beach11 : Level
{
    public override void Build(LevelBuilder level)
    {
        GameObject mouth = level.Door("mouth", staysOpen: true), oyster = level.Stage.Piece("oyster");
        KeyMasterScript pearls = level.Keys("pearl", ["pearl-1", "pearl-2", "pearl-3", "pearl-4"], calls: mouth);
        pearls.GameObject.Add(new PearlEater { places = [.. Enumerable.Range(1, 4).Select(i => level.Stage.Piece($"hollow-{i}"))] });

        mouth.Children[0].IsActive = false; // the oyster's lids take its place
        DoorScript2 lids = mouth.Need<DoorScript2>();
        (lids.doorObject, lids.openSound) = (oyster.Add<AnimationPlayer>(PearlEater.Animate), level.Sound("yum"));
    }
}

/// <summary>Takes the pearls from the goos that have brought them.</summary>
sealed class PearlEater : Component
{
    public required GameObject[] places;

    bool isFull;

    public static void Animate(AnimationPlayer player) => player.Add(new Animation("open_door")
        .Scale("oyster-upper", Axis.Y, (0, 1), (0.15f, 1.1f), (0.7f, 0.22f, Ease.OutBack))
        .Scale("oyster-lower", Axis.Y, (0, 1), (0.15f, 1.1f), (0.7f, 0.22f, Ease.OutBack))).PlaysByItself = false;

    public void Activate()
    {
        if (isFull) return;
        isFull = true;
        foreach ((int i, KeyScript2 pearl) in GameObject.GetAllInChildren<KeyScript2>().Index()) pearl.GiveTo(places[i].Position);
    }
}
