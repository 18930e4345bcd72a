using Pao.Rooms.Attic;
using Pao.Rooms.Props;

namespace Pao.Tests;

public sealed class SockTests : IDisposable
{
    readonly Stage stage = Stage.Open<AtticScene>();
    readonly SockController line = World.Scenes.Find<SockController>()!;

    public SockTests()
    {
        World.Scenes.Find<RoomView>()!.Enabled = false;
        Camera.Main!.Position = Camera.Main.Position with { X = 5 };
    }

    public void Dispose() => stage.Dispose();

    static Vector2 Mouth => Seen(World.Scenes.Find("sock-mouth")!.Position);

    [Fact]
    public void A_sock_fed_to_the_machine_makes_somebody_happy_and_grows_back()
    {
        Sock sock = line.sockList[4];
        Pull(sock, Mouth);
        stage.Wait(0.5f);
        Assert.Equal("cheer", line.characterSompa.CurrentState);
        Assert.Equal(SockMachineController.Sucking, line.sockMachineHolder.anim.CurrentState);
        stage.Wait(2);
        Assert.Equal(0, sock.LocalScale.X);
        stage.Wait(10);
        Assert.True(IsOnLine(sock) && sock.LocalScale.X == 1);
    }

    [Fact]
    public void The_machine_also_takes_a_sock_that_is_put_at_its_window()
    {
        Sock sock = line.sockList[0];
        Pull(sock, Seen(World.Scenes.Find("washing")!.Position));
        stage.Wait(2);
        Assert.Equal((0, SockMachineController.Sucking), (sock.LocalScale.X, line.sockMachineHolder.anim.CurrentState));
    }

    [Fact]
    public void A_sock_hangs_where_it_is_let_go_at_a_free_peg_but_never_at_a_taken_one()
    {
        (Sock first, Sock last) = (line.sockList[0], line.sockList[5]);
        SockHome home = line.sockHomeList[5];
        Pull(last, new Vector2(900, 200));
        stage.Wait(2);
        Assert.Null(home.SockInPlace);
        Pull(first, Seen(home.Position) - new Vector2(0, 60));
        stage.Frame();
        Assert.Equal((first, home.Position), (home.SockInPlace, first.Position));

        Sock third = line.sockList[2];
        Pull(third, Seen(home.Position) + new Vector2(60, 60));
        stage.Wait(1);
        Assert.Equal(first, home.SockInPlace);
        Assert.NotEqual(home.Position, third.Position);
    }

    /// <summary>Two fingers at once, let go anywhere, also in the middle of all that.</summary>
    [Fact]
    public void No_sock_is_ever_lost()
    {
        for (int i = 0; i < 60; i++)
        {
            foreach (int finger in (int[])[0, 1])
            {
                Vector2 place = Seen(Chance.Pick(line.sockList).Position - new Vector3(0, 0.2f, 0));
                stage.Finger(finger).Press(place);
                stage.Finger(finger).MoveTo(Chance.OneIn(3) ? Mouth : new(Chance.Next(1920), Chance.Next(1080)), 0.15f);
            }
            stage.Finger(0).Release();
            stage.Finger(1).Release();
        }
        stage.Wait(13);
        Assert.All(line.sockList,
            sock => Assert.True(sock.LocalScale.X == 1 && Math.Abs(sock.Position.Y) < 6, $"{sock} is at {sock.Position}"));

        GameObject room = World.Scenes.Find<Artwork>()!.GameObject;
        room.IsActive = false;
        room.IsActive = true;
        Assert.All(line.sockList, sock => Assert.True(IsOnLine(sock)));
        Assert.Equal(6, line.sockHomeList.Select(home => home.SockInPlace).Distinct().Count());
    }

    [Fact]
    public void The_last_free_peg_is_left_free()
    {
        foreach (int i in (int[])[1, 3, 5]) line.sockHomeList[i].SockInPlace = null;
        line.RandomizeNewHome(line.sockList[1]);
        line.RandomizeNewHome(line.sockList[3]);
        Assert.Null(line.sockHomeList[5].SockInPlace);
        line.RandomizeNewHome(line.sockList[5]);
        Assert.False(line.RandomizeNewHome(line.sockList[0]));
    }

    [Fact]
    public void The_drawer_shows_another_yellow_sock_each_time()
    {
        SockDrawerController drawer = World.Scenes.Find<SockDrawerController>()!;
        var seen = new List<int>();
        for (int i = 0; i < 4; i++)
        {
            stage.Tap(drawer.GameObject);
            stage.Wait(1);
            stage.Tap(drawer.GameObject);
            stage.Wait(1.2f);
            seen.Add(Assert.Single(Enumerable.Range(0, 3), n => drawer.yellowSockHolders[n].Children[0].IsActive));
            stage.Wait(1.4f);
            Assert.False(drawer.IsOpen);
        }
        Assert.Equal([0, 1, 2, 0], seen);
    }

    void Pull(Sock sock, Vector2 to)
    {
        Vector2 from = ScriptedFinger.PlaceOf(sock.GameObject);
        stage.Press(from.X, from.Y);
        stage.MoveTo(to.X, to.Y, 0.5f);
        stage.Wait(0.5f);
        stage.Release();
    }

    static Vector2 Seen(Vector3 place)
    {
        Vector3 point = Camera.Main!.WorldToScreen(place);
        return new Vector2(point.X, point.Y);
    }

    bool IsOnLine(Sock sock) => line.sockHomeList.Exists(home => home.SockInPlace == sock && home.Position == sock.Position);
}
