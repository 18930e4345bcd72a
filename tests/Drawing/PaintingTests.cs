namespace Pao.Tests;

public sealed class PaintingTests
{
    [Fact]
    public void Later_orders_then_later_siblings_are_in_front()
    {
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            scene.AddCard(Color.Red).SortingOrder = 1;
            scene.AddCard(Color.Lime, x: 1);
            scene.AddCard(Color.Blue, x: 2);
        });

        Picture picture = stage.Shoot();

        Assert.Equal(Color.Red, picture.At(1100, 540));
        Assert.Equal(Color.Blue, picture.At(1250, 540));
    }
}
