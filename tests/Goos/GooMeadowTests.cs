using Pao.Goos;
using Pao.Goos.Meadow;

namespace Pao.Tests;

public class GooMeadowTests
{
    const float Height = 14;

    [Fact]
    public void A_goo_that_is_put_on_anothers_head_stays_there()
    {
        using Stage stage = Stage.Open<GooMeadowScene>();
        stage.Wait(2.5f);
        Vector2 under = GooRoom.PlaceOf(GooKind.Sturdy);
        stage.Finger().Press(OnScreen(GooRoom.PlaceOf(GooKind.Gooey)));
        foreach (Vector2 place in (Vector2[])[new(-4, 3), under + new Vector2(0, 5), under + new Vector2(0, 2.6f)])
            stage.Finger().MoveTo(OnScreen(place), 0.6f);
        stage.Wait(0.4f);
        stage.Finger().Release();
        stage.Wait(3);
        Assert.True(GooRoom.PlaceOf(GooKind.Gooey).Y > GooRoom.PlaceOf(GooKind.Sturdy).Y + 1);
    }

    [Fact]
    public void Whoever_is_thrown_onto_the_mushroom_flies_up_again()
    {
        using Stage stage = Stage.Open<GooMeadowScene>();
        stage.Wait(2.5f);
        var mushroom = World.Scenes.FindAll<Trampoline>()[0];
        stage.Finger().Press(OnScreen(GooRoom.PlaceOf(GooKind.Bouncy)));
        stage.Finger().MoveTo(OnScreen(new(2, 5)), 0.5f);
        stage.Finger().MoveTo(OnScreen(mushroom.Position.ToVector2() + new Vector2(0, 8)), 0.8f);
        stage.Wait(0.5f);
        stage.Finger().Release();
        float lowest = float.MaxValue, highest = float.MinValue;
        for (int frame = 0; frame < 200; frame++)
        {
            stage.Frame();
            float height = GooRoom.PlaceOf(GooKind.Bouncy).Y;
            if (height < lowest) (lowest, highest) = (height, height);
            highest = MathF.Max(highest, height);
        }
        Assert.True(highest > lowest + 2, $"only {highest - lowest}");
    }

    static Vector2 OnScreen(Vector2 place) => place / Height * Screen.Height + Screen.Size / 2;
}
