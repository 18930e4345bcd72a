using Pao.Racing;

namespace Pao.Tests.Racing;

public class PassengerTests
{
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

        void Tap()
        {
            ((IPointerDown)chick).OnPointerDown(default);
            stage.Wait(0.2f);
        }
    }
}
