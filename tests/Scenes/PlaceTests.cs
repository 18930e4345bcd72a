/*
 * Checks how places follow from parents, anchors and setters, and when a setter must leave them
 * alone. The tests build objects in an empty stage, change them and compare world or local places,
 * with AssertNear where rounding would upset an exact comparison. Bad numbers and a parent of zero
 * width are the two cases in which nothing may move: the first is logged, the second is not.
 */
namespace Pao.Tests;

public sealed class PlaceTests
{
    [Fact]
    public void Reparenting_keeps_the_place_in_the_world_if_asked()
    {
        using Stage stage = Stage.Open(_ => { });
        var table = new GameObject("table") { LocalPosition = new(2, 1, 0), LocalAngle = 90, LocalScale = new(2) };
        var cup = new GameObject("cup") { LocalPosition = new(5, 1, 0), LocalAngle = 30 };

        // The cup lies (3, 0) from the table. Turned back by 90 degrees that is (0, -3), and
        // halved by the table's scale (0, -1.5), its new local position.
        cup.Parent = table;
        AssertNear(new(5, 1, 0), cup.Position);
        AssertNear(new(0, -1.5f, 0), cup.LocalPosition);
        Assert.Equal(30, cup.Angle, 0.01);
        AssertNear(Vector3.One, cup.LossyScale);

        // The way back: (0, -1.5) doubled is (0, -3), and turned by 90 degrees (3, 0).
        table.LocalPosition = new(0, 0, 0);
        AssertNear(new(3, 0, 0), cup.Position);
        // Without keeping the world place, the local numbers stay and are now read as world
        // numbers.
        cup.SetParent(null, keepWorldPlace: false);
        AssertNear(new(0, -1.5f, 0), cup.Position);
        // The first step is allowed. The second would close a ring of parents and must throw.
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
            // Anchors and pivot all sit in the top right corner, (960, 540) in the frame. Less
            // (10, 20) the pivot is at (950, 520), which the canvas scales to (9.5, 5.2). The
            // lower left corner is another (200, 100) away, at (7.5, 4.2).
            r.AnchorMin = r.AnchorMax = r.Pivot = Vector2.One;
            r.SizeDelta = new(200, 100);
            r.AnchoredPosition = new(-10, -20);
        });
        AssertNear(new(9.5f, 5.2f, 0), button.Position);
        AssertNear(new(7.5f, 4.2f, 0), button.WorldCorners.Item1);

        // The corner is now at (500, 500), so the pivot moves to (490, 480) without anything being
        // set on the button.
        frame.SizeDelta = new(1000, 1000);
        AssertNear(new(4.9f, 4.8f, 0), button.Position);
        // Setting the world position is turned back into an offset from the anchor: the centre is
        // (-500, -500) from that corner.
        button.Position = Vector3.Zero;
        AssertNear(new(-500, -500, 0), new Vector3(button.AnchoredPosition, 0));
    }

    /// <summary>One alone would hide a figure for good: it spreads to all that hangs there, and to all that is added to it.</summary>
    [Fact]
    public void What_is_no_number_changes_no_place()
    {
        using Stage stage = Stage.Open(_ => { });
        var arm = new GameObject("arm") { LocalPosition = new(1, 2, 0), LocalAngle = 30, LocalScale = new(2) };
        var hand = new GameObject("hand", arm) { LocalPosition = Vector3.One };
        // All these objects have "hand" in their names, so one check of the error text fits each
        // setter below.
        RectTransform sleeve = new GameObject("hand", arm).Add<RectTransform>();
        // Without gravity neither this body nor the next moves in the frames run below, and any
        // change of place would come from a setter.
        Rigidbody2D ball = new GameObject("hand").Add<Rigidbody2D>(b => b.GravityScale = 0);
        Rigidbody3D bead = new GameObject("hand").Add<Rigidbody3D>(b => b.UsesGravity = false);
        Camera eye = new GameObject("hand").Add<Camera>();
        Action<float>[] ways =
        [
            x => hand.LocalPosition = new(0, x, 0), x => hand.Position = new(x, 0, 0), x => hand.LocalScale = new(1, x, 1),
            x => hand.LossyScale = new(x), x => hand.LocalAngle = x, x => hand.Angle = x, x => hand.LookAt(new(x, 0, 0)),
            x => hand.MoveTo(new Vector3(x), 0), x => hand.ScaleTo(x, 0), x => hand.RotateTo(x, 0),
            x => sleeve.AnchoredPosition = new(x, 0), x => sleeve.SizeDelta = new(0, x), x => sleeve.Pivot = new(x),
            x => ball.Velocity = new(x, 0), x => ball.AngularVelocity = x, x => ball.AddForce(new(x, 0)), x => ball.AddImpulse(new(0, x)),
            x => ball.AddTorque(x), x => bead.Velocity = new(x, 0, 0), x => bead.AngularVelocity = new(0, x, 0),
            x => bead.AddForce(new(0, 0, x)), x => eye.OrthographicSize = x,
        ];
        Matrix[] before = Places();
        foreach (Action<float> set in ways)
            foreach (float value in (float[])[float.NaN, float.PositiveInfinity])
            {
                // Nine bad calls in a row may leave only one error. Nine also stays below the ten
                // repeats at which a second entry with a count appears.
                for (int frame = 0; frame < 9; frame++)
                {
                    set(value);
                    stage.Frame();
                }
                Assert.Contains("hand", Assert.Single(stage.TakeErrors()));
                // Forgets what was logged, so that the next setter or value is reported afresh and
                // not taken for a repeat.
                Log.Reset();
                Assert.Equal(before, Places());
            }

        // For the camera it compares the projection, since OrthographicSize shows there and not in
        // the world matrix.
        Matrix[] Places() =>
            [hand.WorldMatrix, sleeve.GameObject.WorldMatrix, ball.GameObject.WorldMatrix, bead.GameObject.WorldMatrix, eye.Projection];
    }

    /// <summary>No place can be told from another there. It is the middle of a pirouette and no fault, so nothing is logged.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void What_hangs_in_something_squeezed_to_nothing_stays_where_it_is(bool isAnimated)
    {
        using Stage stage = Stage.Open(_ => { });
        // With a width of zero, every local x ends at the same world x, so no world place can be
        // turned back into a local one.
        var head = new GameObject("head") { LocalPosition = Vector3.One, LocalScale = new(0, 1, 1) };
        var nose = new GameObject("nose", head) { LocalPosition = new(0.5f, 0.5f, 0) };
        if (isAnimated) nose.Add(new Sway());
        nose.Position = Vector3.Zero;
        nose.MoveBy(Vector3.One, 0.1f);
        stage.Wait(0.2f);
        nose.MoveTo(Vector3.Zero, 0.1f);
        stage.Wait(0.05f);
        AssertNear(new(0.5f, 0.5f, 0), nose.LocalPosition);

        // The move is half done when the head regains its width. The remaining 0.05 seconds must
        // still bring the nose to its goal.
        head.LocalScale = Vector3.One;
        stage.Wait(0.1f);
        AssertNear(Vector3.Zero, nose.Position);
    }

    /// <summary>
    /// A distance that is NaN fails too, because NaN is not less than anything.
    /// </summary>
    static void AssertNear(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 0.001f, $"expected {expected}, but it is {actual}");
}
