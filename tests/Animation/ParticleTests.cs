/*
 * Checks a ParticleSystem: how many particles live, how they move, what they hit and where they
 * are drawn. Open builds a scene with a camera and one system, which each test sets up in its own
 * callback. Tests of motion set Rate to 0 and call Emit, so that Particles[0] is the one particle
 * they follow. Expected values are worked out from speed, lifetime and waiting time.
 */
namespace Pao.Tests;

public sealed class ParticleTests
{
    static ParticleSystem Open(out Stage stage, Action<ParticleSystem> setUp)
    {
        ParticleSystem? particles = null;
        stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            particles = scene.Add("pot").Add(setUp);
        });
        return particles!;
    }

    [Fact]
    public void Comes_at_its_rate_lives_its_time_and_finishes_after_a_stop()
    {
        ParticleSystem steam = Open(out Stage stage, p => (p.Rate, p.Lifetime) = (20, 1));
        using var _ = stage;
        stage.Wait(3);
        // At 20 a second, each living for 1 s, about 20 are there at a time. One either way allows
        // for the frame in which they come and go.
        Assert.InRange(steam.Count, 19, 21);
        steam.IsEmitting = false;
        stage.Wait(0.5f);
        // Half a lifetime without new ones leaves the younger half.
        Assert.InRange(steam.Count, 9, 11);
        steam.IsEmitting = true;
        // Stop ends the playing at once but lets living particles finish, so IsAlive stays true
        // until the last has gone.
        steam.Stop();
        Assert.True(!steam.IsPlaying && steam.IsAlive);
        stage.Wait(1);
        Assert.False(steam.IsAlive);
    }

    [Fact]
    public void A_burst_after_a_delay_ends_by_itself_with_its_children()
    {
        ParticleSystem star = Open(out Stage stage, p =>
        {
            (p.Rate, p.Burst, p.StartDelay, p.Duration, p.Loops, p.Lifetime, p.PlaysByItself) = (0, 7, 0.5f, 0.1f, false, 0.5f, false);
        });
        using var _ = stage;
        // A copy of the star under the star itself. Play is called on the parent alone and has to
        // start both.
        ParticleSystem child = star.GameObject.Copy(star.GameObject).Need<ParticleSystem>();
        // The second pass shows that Play begins afresh, delay and burst included. The burst comes
        // at 0.5 s and lives 0.5 s: nothing at 0.4 s, 7 at 0.6 s, none at 1.1 s.
        for (int times = 0; times < 2; times++)
        {
            star.Play();
            stage.Wait(0.4f);
            Assert.Equal((0, 0), (star.Count, child.Count));
            stage.Wait(0.2f);
            Assert.Equal((7, 7), (star.Count, child.Count));
            stage.Wait(0.5f);
            Assert.False(star.IsAlive || child.IsAlive);
        }
    }

    [Fact]
    public void Falls_flies_and_stands_still_as_told()
    {
        ParticleSystem drop = Open(out Stage stage, p =>
            (p.Rate, p.Speed, p.Direction, p.Gravity, p.Spin) = (0, 2, 0, 10, 90));
        using var _ = stage;
        drop.Emit(1);
        stage.Wait(1);
        Assert.Equal(2, drop.Particles[0].Position.X, 0.01f);
        // Falling for 1 s at 10 gives 10 / 2 = 5 downwards. The wider tolerance allows for motion
        // worked out frame by frame.
        Assert.Equal(-5, drop.Particles[0].Position.Y, 0.2f);
        Assert.Equal(90, drop.Particles[0].Angle, 0.1f);

        drop.Pause();
        // Writes to the stored particle in place, and the size must still be there after the
        // pause. The age stays at 1, as no time passes for it.
        drop.Particles[0].Size = 4;
        stage.Wait(1);
        Assert.Equal((1f, 4f), (MathF.Round(drop.Particles[0].Age), drop.Particles[0].Size));
        drop.Play();
        drop.SimulationSpeed = 3;
        stage.Wait(1);
        // Play goes on with the same particle: 2 from before, then 2 a second at triple speed make
        // 8.
        Assert.Equal(8, drop.Particles[0].Position.X, 0.01f);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(0.5f, 1)]
    public void Tells_what_it_hits(float bounce, int left)
    {
        ParticleSystem mud = Open(out Stage stage, p =>
            (p.Rate, p.Speed, p.Direction, p.CollidesWith, p.Bounce) = (0, 4, 0, 1u << 3, bounce));
        using var _ = stage;
        var wall = new GameObject("wall") { Layer = 3, LocalPosition = new(3, 0, 0) };
        wall.Add(new BoxCollider2D { Size = new(2, 2) });
        // Lies in the path before the wall but is not put on layer 3, the one bit set in
        // CollidesWith, so it must not be hit.
        new GameObject("air") { LocalPosition = new(1, 0, 0) }.Add<BoxCollider2D>();
        var hits = new List<ParticleHit>();
        mud.OnHit.AddListener(hits.Add);
        mud.Emit(1);
        stage.Wait(1);
        ParticleHit hit = Assert.Single(hits);
        // The wall is 2 wide around X 3, so its near face is at 2 and points back to the left.
        Assert.Equal(("wall", 2f, -1f), (hit.GameObject.Name, MathF.Round(hit.Point.X, 1), hit.Normal.X));
        Assert.Equal(left, mud.Count);
        // Half of the speed of 4 is left, in the opposite direction.
        if (left > 0) Assert.Equal(-2, mud.Particles[0].Velocity.X, 0.01f);
    }

    [Fact]
    public void Is_drawn_where_it_is_also_in_the_space_of_an_object_that_moves()
    {
        ParticleSystem dust = Open(out Stage stage, p =>
            (p.Rate, p.Speed, p.Size, p.Space, p.Color, p.SizeOverLife) = (0, 0, 1, Space.Local, Color.Red, [1, 0]));
        using var _ = stage;
        dust.Emit(1);
        dust.GameObject.Position = new(5, 0, 0);
        dust.GameObject.LocalScale = new(2);
        Picture picture = stage.Shoot();
        // A unit is 100 pixels here and the middle is at 960, 540, so X 5 lies 500 to the right.
        Assert.Equal(Color.Red, picture.At(960 + 500, 540));
        // The object's scale of 2 makes the particle 200 pixels wide. A point 80 from its centre
        // is inside, but would be outside at 100 pixels.
        Assert.Equal(Color.Red, picture.At(960 + 500 + 80, 540 + 80));
        Assert.Equal(Color.Black, picture.At(960, 540));
        stage.Wait(4);
        Assert.Equal(Color.Black, stage.Shoot().At(960 + 500 + 80, 540 + 80));
    }

    [Fact]
    public void Comes_from_what_can_be_seen_of_a_sprite()
    {
        var texture = new Texture(2, 2);
        // Four bytes a pixel, alpha last: the second pixel, at the upper right, is the one that
        // can be seen. On a sprite of 4 by 4 around the origin it covers 0 to 2 both ways.
        texture.SetPixels([0, 0, 0, 0, 255, 255, 255, 255, 0, 0, 0, 0, 0, 0, 0, 0]);
        ParticleSystem glitter = Open(out Stage stage, p =>
            (p.Shape, p.Speed, p.Burst) = (new Sprite { Texture = texture, Size = new(4, 4) }, 0, 200));
        using var _ = stage;
        // The burst alone gives 200. Rate is not set here, so more may have come.
        Assert.True(glitter.Count >= 200);
        foreach (Particle particle in glitter.Particles)
            Assert.True(particle.Position is { X: >= 0 and <= 2, Y: >= 0 and <= 2 }, $"{particle.Position}");
    }
}
