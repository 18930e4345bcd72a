using static Pao.Tests.Things;

namespace Pao.Tests;

public sealed class Trigger2DTests
{
    [Theory]
    [InlineData(null, null)]
    [InlineData(BodyKind.Static, BodyKind.Static)]
    [InlineData(BodyKind.Kinematic, null)]
    [InlineData(BodyKind.Kinematic, BodyKind.Kinematic)]
    [InlineData(BodyKind.Dynamic, null)]
    [InlineData(BodyKind.Dynamic, BodyKind.Dynamic)]
    public void Triggers_report_each_other_whatever_their_bodies_are(BodyKind? one, BodyKind? other)
    {
        using Stage stage = Stage.Open(_ => { });
        Physics2D.Gravity = Vector2.Zero;
        CircleCollider2D a = Area("a", 0, 0), b = Area("b", 5, 0);
        a.GameObject.Add<ContactProbe>();
        b.GameObject.Add(new ContactProbe { Enabled = false });
        if (one is { } kind) a.GameObject.Add(new Rigidbody2D { Kind = kind });
        if (other is { } otherKind) b.GameObject.Add(new Rigidbody2D { Kind = otherKind });
        stage.Steps();
        Assert.Equal("", ContactProbe.Take());
        b.Position = new(1, 0, 0);
        stage.Steps();
        Assert.Equal("a+b, b+a", ContactProbe.Take());
        stage.Steps(80);
        Assert.Equal(160, ContactProbe.Notes.Count);
        ContactProbe.Take();
        b.Position = new(5, 0, 0);
        stage.Steps();
        Assert.Equal("a-b, b-a", ContactProbe.Take());
    }

    [Fact]
    public void Switching_reports_who_is_inside_unless_asked_not_to()
    {
        using Stage stage = Stage.Open(_ => { });
        CircleCollider2D place = Area("place", 0, 0), sock = Area("sock", 0.5f, 0);
        place.GameObject.Add<ContactProbe>();
        sock.Enabled = false;
        stage.Steps();
        Assert.Equal("", ContactProbe.Take());
        sock.Enabled = true;
        stage.Steps();
        Assert.Equal("place+sock", ContactProbe.Take());

        sock.Enabled = false;
        _ = sock.Bounds;
        sock.Enabled = true;
        stage.Steps();
        Assert.Equal("place=sock", ContactProbe.Take());

        sock.GameObject.IsActive = false;
        stage.Steps(2);
        Assert.Equal("place-sock", ContactProbe.Take());
        sock.GameObject.IsActive = true;
        stage.Steps();
        sock.GameObject.Destroy();
        stage.Steps(2);
        Assert.Equal("place+sock, place=sock, place-sock", ContactProbe.Take());

        CircleCollider2D hung = Area("hung", 0, 0);
        hung.ReportsSwitchingOff = false;
        stage.Steps();
        hung.Enabled = false;
        stage.Steps();
        Assert.Equal("place+hung", ContactProbe.Take());
    }
}
