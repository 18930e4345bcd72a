namespace Pao.Goos.Meadow;

/// <summary>
/// Behind the door in the meadow's tree, seen from above: things of all worlds that are only there to be played with. Whatever burns,
/// breaks or rolls away comes back.
/// </summary>
public sealed class GooGardenScene : GameScene
{
    static readonly string[] guests = ["Forest", "DarkForest", "DarkAutumn", "Beach", "Tower"];

    public override string Path => "Assets/mg_Rulpot/goo_garden.scena";

    protected override string Drawing => "garden.svg";

    protected override void SetUp(SceneBuilder scene, Artwork stage, GameKit kit)
    {
        kit.isToy = true;
        View.OrthographicSize = LevelPlan.Height / 2;
        View.GameObject.Add<ShakeParentScript>();
        stage.GameObject.LocalScale = LevelPlan.Scale;
        scene.Add<PhysicsSettingsAdapter>();
        GameObject[] goos = new LevelBuilder(scene, stage, kit, darkness: null, Color.White, guests).Furnish(level =>
        {
            level.FireCorner();
            level.Captive();
            level.Playground();
            level.RootedNook();
        });
        SimpleTouchManager.Build(scene);
        MusicControl.TakeOver(scene);
        stage.Piece("gate").AddOnTap<Gate>(g => g.Open(), g => (g.leadsTo, g.creak) = ("goo_meadow", scene.Sound("gate")));
        GameObject middle = scene.Add("middle");
        kit.hand.Shows(() => new Hint(goos[0], middle));
    }
}

/// <summary>The way between meadow and garden.</summary>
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
