namespace Pao.Tests;

public sealed class PlaceTests
{
    [Fact]
    public void Reparenting_keeps_the_place_in_the_world_if_asked()
    {
        using Stage stage = Stage.Open(_ => { });
        var table = new GameObject("table") { LocalPosition = new(2, 1, 0), LocalAngle = 90, LocalScale = new(2) };
        var cup = new GameObject("cup") { LocalPosition = new(5, 1, 0), LocalAngle = 30 };

        cup.Parent = table;
        AssertNear(new(5, 1, 0), cup.Position);
        AssertNear(new(0, -1.5f, 0), cup.LocalPosition);
        Assert.Equal(30, cup.Angle, 0.01);
        AssertNear(Vector3.One, cup.LossyScale);

        table.LocalPosition = new(0, 0, 0);
        AssertNear(new(3, 0, 0), cup.Position);
        cup.SetParent(null, keepWorldPlace: false);
        AssertNear(new(0, -1.5f, 0), cup.Position);
        Assert.Throws<InvalidOperationException>(() => { cup.Parent = table; table.Parent = cup; });
    }

    [Fact]
    public void A_rectangle_follows_its_anchors_also_while_it_is_off()
    {
        using Stage stage = Stage.Open(_ => { });
        var canvas = new GameObject("canvas") { LocalScale = new(0.01f), IsActive = false };
        var frame = canvas.Add<RectTransform>(r => r.SizeDelta = new(1920, 1080));
        var button = new GameObject("button", canvas).Add<RectTransform>(r =>
        {
            r.AnchorMin = r.AnchorMax = r.Pivot = Vector2.One;
            r.SizeDelta = new(200, 100);
            r.AnchoredPosition = new(-10, -20);
        });
        AssertNear(new(9.5f, 5.2f, 0), button.Position);
        AssertNear(new(7.5f, 4.2f, 0), button.WorldCorners.Item1);

        frame.SizeDelta = new(1000, 1000);
        AssertNear(new(4.9f, 4.8f, 0), button.Position);
        button.Position = Vector3.Zero;
        AssertNear(new(-500, -500, 0), new Vector3(button.AnchoredPosition, 0));
    }

    static void AssertNear(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 0.001f, $"expected {expected}, but it is {actual}");
}
