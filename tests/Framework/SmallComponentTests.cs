using Mox.Kaprio;
using Mox.Kaprio.App;

namespace Pao.Tests;

public class SmallComponentTests
{
    [Fact]
    public void Test_cameras_of_a_secondary_scene_are_switched_off_where_there_is_no_app_flow()
    {
        using Stage stage = Stage.Open(scene => scene.Add<DisableWhenNotInStandaloneScene>());
        stage.Load(scene => scene.Add<DisableWhenNotInStandaloneScene>(), "Assets/Second.scena", additive: true);
        Assert.True(World.Scenes.Get("Test")!.Roots[0].IsActive);
        Assert.False(World.Scenes.Get("Second")!.Roots[0].IsActive);
    }

    [Fact]
    public void The_mask_hides_its_dark_part_first()
    {
        byte[] halves = [0, 0, 0, 255, 255, 255, 255, 255];
        RawImageTransitionRendered mask = null!;
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera(Color.Lime);
            GameObject cover = scene.Add("cover", scene.Add<Canvas>(canvas => canvas.Kind = CanvasKind.Screen).GameObject);
            mask = cover.Add(new RawImageTransitionRendered
            {
                maskTexture = new Texture(new Picture(2, 1, () => halves)),
                maskValue = 0.5f,
            });
            cover.Rect!.Cover();
        });
        Picture half = stage.Shoot();
        Assert.Equal((Color.Black, Color.Lime), (half.At(100, 540), half.At(1800, 540)));
        stage.Wait(1);
        Assert.Equal(Color.Black, stage.Shoot().At(1800, 540));
    }

    sealed class Listener : AppKompo
    {
        public string Heard = "";

        public override bool DebugThisClass => false;

        protected override void OnStateClosing() => Heard += "closing ";

        protected override void OnStateLoadingComplete() => Heard += "complete ";
    }

    [Fact]
    public void A_component_of_the_app_hears_both_ends_of_a_change()
    {
        using AppStage app = AppStage.AtHub();
        Listener listener = AppFlowManager.Instance!.GameObject.Add<Listener>();
        app.OpenGame(typeof(DefaultLoadingScreen));
        Assert.Equal("closing ", listener.Heard);
        app.Settle();
        Assert.Equal("closing complete ", listener.Heard);
        listener.DestroyNow();
        AppFlowManager.Instance.Back();
        Assert.Equal("closing complete ", listener.Heard);
    }
}
