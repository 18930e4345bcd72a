namespace Pao.Tests;

public class UnseenParticlesTests
{
    /// <summary>A grain flies in the left half of the picture, or behind a wall in the right one.</summary>
    [Theory]
    [InlineData(-4, 0.3f, 255, BodyKind.Static, null)]
    [InlineData(-4, 0.03f, 255, BodyKind.Static, "only 3.0 points large")]
    [InlineData(-4, 0.3f, 20, BodyKind.Static, "too faint")]
    [InlineData(-40, 0.3f, 255, BodyKind.Static, null)] // The view is elsewhere.
    [InlineData(4, 0.3f, 255, BodyKind.Static, "/wall [SpriteRenderer]")]
    [InlineData(4, 0.3f, 255, BodyKind.Dynamic, null)] // It goes away again.
    [InlineData(1, 10, 255, BodyKind.Static, null)] // It reaches out from behind the wall.
    public void What_nobody_sees_is_named(float at, float size, int alpha, BodyKind wall, string? expected)
    {
        ParticleSystem sand = null!;
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            Artwork drawing = scene.Draw(Pictures.Svg("""<g id="wall"><path d="M960 0H1920V1080H960Z" fill="#5F3B39"/></g>"""));
            drawing.Piece("wall").Add(new Rigidbody2D { Kind = wall, GravityScale = 0 });
            sand = scene.Add("sand").Add(new ParticleSystem { Rate = 0, SortingOrder = -1 });
        });
        var unseen = new UnseenParticles(stage);
        Color color = Color.White with { A = (byte)alpha };
        sand.Emit(new Particle { Position = new(at, 0, 0), Size = size, Color = color, Lifetime = 1 });
        stage.Wait(2);

        if (expected is null) Assert.Empty(unseen.Faults);
        else Assert.Contains(expected, Assert.Single(unseen.Faults));
    }
}
