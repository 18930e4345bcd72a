using Microsoft.Xna.Framework.Input;
using Mox.Kaprio;
using Mox.Kaprio.Cheats;
using Pao.Goos;

namespace Pao.Tests;

public sealed class GooDeveloperTests : IDisposable
{
    const string Setting = "PAO_DEVELOPER";

    readonly Stage stage;

    public GooDeveloperTests()
    {
        Environment.SetEnvironmentVariable(Setting, "true");
        stage = new Stage(LevelScene.All());
        World.Scenes.Load(new LevelScene("forest_05"));
        stage.Wait(0.5f);
    }

    public void Dispose()
    {
        stage.Dispose();
        Environment.SetEnvironmentVariable(Setting, null);
    }

    [Fact]
    public void Any_level_can_be_played_from_a_list()
    {
        Choose("Play any level");
        stage.Frame();
        foreach (string choice in (string[])["Beach", "3"])
        {
            stage.Tap(World.Scenes.Find(choice)!);
            stage.Frame(2);
        }
        Assert.Equal("beach_03", World.Scenes.Active.Name);
    }

    [Fact]
    public void Goos_go_back_to_where_they_stood_and_bump_into_walls_again()
    {
        GameObject goo = World.Scenes.Find(GooKind.Bouncy)!;
        Vector3 place = goo.Position;
        Press(Keys.P);
        goo.Need<Rigidbody2D>().Position += new Vector3(3, 0, 0);
        Press(Keys.O);
        Assert.Equal(place.X, goo.Position.X, 0.3f);
        foreach (bool isSolid in (bool[])[false, true])
        {
            Choose(isSolid ? "Let goos bump into things again" : "Let goos through everything");
            Assert.Equal(isSolid, goo.Need<Collider2D>().Enabled);
        }
    }

    /// <summary>For screens without keys, once the plate above is hidden.</summary>
    [Fact]
    public void Three_fingers_at_the_left_edge_open_the_list_when_the_first_of_them_changes()
    {
        var list = World.Scenes.Find<DevScript>()!;
        for (int finger = 1; finger <= 3; finger++) stage.Finger(finger).Press(new Vector2(60, 300 + 150 * finger));
        stage.Wait(3);
        Assert.False(list.showCheats);
        stage.Finger(1).Release();
        stage.Finger(4).Press(new Vector2(60, 300));
        Assert.True(list.showCheats);
        stage.Wait(3);
        Assert.True(list.showCheats);
    }

    void Press(Keys key)
    {
        foreach (bool isDown in (bool[])[true, false])
        {
            Input.Push(key, isDown);
            stage.Frame();
        }
    }

    void Choose(string cheat)
    {
        stage.Tap(World.Scenes.Find<CheatsOpenButton>()!.GameObject);
        stage.Tap(World.Scenes.Find(cheat)!);
    }
}
