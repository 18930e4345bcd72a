/*
 * Checks loading scenes: when a new one wakes, what becomes of the old one, and what is put back.
 * Loads are asked for through World.Scenes or stage.Load, and the Probe on Room's chair notes how
 * far its scene has come. World.Scenes.Load only asks, so the tests run a frame before they look
 * at the result.
 */
namespace Pao.Tests;

public sealed class SceneLoadTests
{
    public SceneLoadTests() => Probe.Notes.Clear();

    [Fact]
    public void A_held_load_wakes_when_allowed_and_its_roots_can_be_switched_off_before_they_start()
    {
        using var stage = new Stage(new SceneList().Add(() => new Room()));
        SceneLoad load = World.Scenes.Load("Room", additive: true);
        load.AllowActivation = false;
        // Runs after the chair has woken and been enabled but before its start, so the notes end
        // in a disable with no start.
        load.Completed += l => l.Scene.Roots[0].IsActive = false;
        stage.Frame(3);
        // A held load stops at 0.9, and nothing in it wakes, however many frames pass.
        Assert.Equal((0.9f, ""), (load.Progress, Probe.Take()));

        load.AllowActivation = true;
        stage.Frame();
        Assert.True(load.IsDone);
        Assert.Equal("chair awake, chair enable, chair disable", Probe.Take());
        load.Scene.Roots[0].IsActive = true;
        stage.Frame();
        Assert.Equal("chair enable, chair start, chair update", Probe.Take());
    }

    [Fact]
    public void A_reload_frees_the_old_scene_before_the_new_one_wakes()
    {
        using var stage = new Stage(new SceneList().Add(() => new Room()));
        World.Scenes.Load("Assets/Room.scena");
        stage.Frame();
        // Made in play, so it wakes at once, and the Take below drops that. Its start is still due
        // and comes in the frame of the reload, after the new chair has woken.
        new GameObject("kept").Add<Probe>().GameObject.SurviveLoads();
        Probe.Take();
        // The same scene as above, found by its short name this time.
        World.Scenes.Load("Room");
        stage.Frame();
        Assert.Equal("chair disable, chair destroy, chair awake, chair enable, kept start, chair start, kept update, chair update",
            Probe.Take());
        Assert.Single(World.Scenes.All);
        Assert.NotNull(World.Scenes.Find("kept"));
    }

    [Fact]
    public void What_a_scene_changes_about_time_physics_and_loudness_ends_with_it()
    {
        using Stage stage = Stage.Open(_ => { });
        (float, float, float, Vector2, Vector3, bool) Rules() =>
            (Sound.Volume, Time.Scale, Time.FixedStep, Physics2D.Gravity, Physics3D.Gravity,
                Physics2D.Layers.Meet(8, 9) && Physics3D.Layers.Meet(8, 9));
        var usual = Rules();
        (Sound.Volume, Time.Scale, Time.FixedStep, Physics2D.Gravity, Physics3D.Gravity) = (0.3f, 0, 1 / 30f, Vector2.UnitX, Vector3.UnitX);
        Physics2D.Layers.Set(8, 9, false);
        Physics3D.Layers.Set(8, 9, false);
        // Read back rather than written out again, so the later comparison holds whatever form the
        // setters store.
        var changed = Rules();

        // An additive scene that comes and goes must leave the changes in place. Only the full
        // load further down ends them.
        stage.Load(_ => { }, "Assets/Overlay.scena", additive: true);
        World.Scenes.Unload("Overlay");
        stage.Frame();
        Assert.Equal(changed, Rules());
        stage.Load(_ => { }, "Assets/Next.scena");
        Assert.Equal(usual, Rules());
    }

    [Fact]
    public void A_scene_that_fails_shows_what_stands()
    {
        using var stage = new Stage();
        SceneLoad load = stage.Load(scene =>
        {
            // Added before the throw, so it must survive it: the load counts as done, and the
            // error is logged once.
            scene.Add("half");
            throw new InvalidDataException("no picture");
        });
        Assert.True(load.IsDone);
        Assert.NotNull(World.Scenes.Find("half"));
        Assert.Contains("no picture", Assert.Single(stage.TakeErrors()));
    }

    sealed class Room : Scene
    {
        public override string Path => "Assets/Room.scena";

        protected override void Build(SceneBuilder scene) => scene.Add("chair").Add<Probe>();
    }
}
