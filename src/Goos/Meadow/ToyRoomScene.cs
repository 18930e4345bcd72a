namespace Pao.Goos.Meadow;

/// <summary>A place seen from above, where things of all worlds stand that are only there to be played with.</summary>
public abstract class ToyRoomScene : GameScene
{
    /// <summary>The worlds whose things stand here, too.</summary>
    protected abstract string[] Guests { get; }

    protected abstract void Furnish(LevelBuilder level);

    protected abstract void AddGates(Artwork stage, SceneBuilder scene);

    protected override void SetUp(SceneBuilder scene, Artwork stage, GameKit kit)
    {
        kit.isToy = true;
        View.OrthographicSize = LevelPlan.Height / 2;
        View.GameObject.Add<ShakeParentScript>();
        stage.GameObject.LocalScale = LevelPlan.Scale;
        scene.Add<PhysicsSettingsAdapter>();
        GameObject[] goos = new LevelBuilder(scene, stage, kit, darkness: null, Color.White, Guests).Furnish(Furnish);
        SimpleTouchManager.Build(scene);
        MusicControl.Build(scene);
        AddGates(stage, scene);
        GameObject middle = scene.Add("middle", View.GameObject);
        kit.hand.Shows(() => Call(goos, middle));
    }

    /// <summary>Whoever is farthest away: nobody could see where the hand drags a goo that is there already.</summary>
    internal static Hint? Call(GameObject[] goos, GameObject place) =>
        goos.Where(goo => goo.IsActive).MaxBy(goo => Vector3.Distance(goo.Position, place.Position)) is { } farthest
            ? new Hint(farthest, place) : null;

    protected static void AddGate(Artwork stage, SceneBuilder scene, string piece, string leadsTo) =>
        stage.Piece(piece).AddOnTap(new Gate { leadsTo = leadsTo, creak = scene.Sound("gate") }, g => g.Open());
}

/// <summary>The way from one place of toys to the next.</summary>
public sealed class Gate : Component
{
    public string leadsTo = "";
    public Clip? creak;

    public void Open()
    {
        Sound.Play(creak);
        GameObject.PunchScale(0.08f, 0.5f);
        LevelLoadAnimation.LoadLevel(leadsTo);
    }
}
