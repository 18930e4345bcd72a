using Pao.Racing;

namespace Pao.Tests.Racing;

public class PassengerTests
{
    public static TheoryData<int> Vehicles => [.. Enumerable.Range(0, Rig.All.Count)];

    [Theory]
    [MemberData(nameof(Vehicles))]
    public void Every_chick_can_be_touched_also_behind_a_shower_or_a_door(int number)
    {
        using Stage stage = RoadScene.Open(out GameObject vehicle, number: number);
        stage.Wait(0.5f);
        Assert.All(vehicle.GetAllInChildren<DroppablePassengerBehaviour>(), chick =>
        {
            Vector3 face = Camera.Main!.WorldToScreen(chick.GameObject.ToWorld(new Vector3(0, 0.35f, 0)));
            Assert.Same(chick.GameObject, Picking.At(new Vector2(face.X, face.Y)));
        });
    }

    /// <summary>The shapes that it drives with leave these out.</summary>
    [Theory]
    [InlineData(0, "nose"), InlineData(1, "ear-far"), InlineData(5, "teddy")]
    public void Who_touches_what_sticks_out_touches_the_vehicle(int number, string piece)
    {
        using Stage stage = RoadScene.Open(out GameObject vehicle, number: number);
        stage.Wait(0.5f);
        Assert.True(Picking.At(ScriptedFinger.PlaceOf(vehicle.FindAnywhere(piece)!))?.IsWithin(vehicle));
    }

    [Fact]
    public void A_chick_falls_out_at_the_second_tap_sits_down_and_comes_back_at_the_next()
    {
        using Stage stage = RoadScene.Open(out GameObject vehicle);
        var chick = vehicle.GetInChildren<DroppablePassengerBehaviour>()!;
        Vector3 seat = chick.LocalPosition;
        stage.Wait(0.5f);
        Tap();
        Assert.False(chick.hasDropped);
        Tap();
        stage.Wait(5);
        Assert.True(chick.hasDropped && chick.isSitting);
        Assert.False(chick.GameObject.IsWithin(vehicle));

        Tap();
        stage.Wait(1);
        Assert.False(chick.IsPassengerBroken());
        Assert.InRange(Vector3.Distance(chick.LocalPosition, seat), 0, 0.3f);

        // For a moment it sits safely.
        Bump();
        Assert.False(chick.hasDropped);
        stage.Wait(2);
        Bump();
        Assert.True(chick.hasDropped);

        void Bump()
        {
            chick.Need<Rigidbody2D>().AddImpulse(new Vector2(0, 40));
            stage.Wait(0.1f);
        }

        void Tap()
        {
            ((IPointerDown)chick).OnPointerDown(default);
            stage.Wait(0.2f);
        }
    }
}
