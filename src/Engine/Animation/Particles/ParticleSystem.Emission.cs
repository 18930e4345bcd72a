namespace Pao.Engine;

public sealed partial class ParticleSystem
{
    SpriteArea? shapeArea;

    Particle Make()
    {
        var place = new Vector3(PlaceInShape(), 0);
        (float sin, float cos) = MathF.SinCos(MathHelper.ToRadians(Direction.Draw()));
        Vector3 velocity = new Vector3(cos, sin, 0) * Speed.Draw();
        float scale = 1;
        if (Space == Space.World)
        {
            place = GameObject.ToWorld(place);
            velocity = Vector3.TransformNormal(velocity, GameObject.WorldMatrix);
            scale = MathF.Abs(GameObject.LossyScale.X);
        }
        return new Particle
        {
            Position = place,
            Velocity = velocity,
            Color = Colors is { Length: > 0 } ? Chance.Pick(Colors) : Color,
            Size = Size.Draw() * scale,
            Angle = Angle.Draw(),
            Spin = Spin.Draw(),
            Lifetime = Lifetime.Draw(),
        };
    }

    Vector2 PlaceInShape()
    {
        if (Shape is not null)
        {
            if (shapeArea?.Sprite != Shape) shapeArea = new SpriteArea(Shape);
            return shapeArea.Draw();
        }
        return Area * new Vector2(Chance.Float(-0.5f, 0.5f), Chance.Float(-0.5f, 0.5f));
    }

    void Collide(ref Particle particle, Vector3 way)
    {
        Vector3 from = particle.Position, to = from + way;
        if (Space == Space.Local) (from, to) = (GameObject.ToWorld(from), GameObject.ToWorld(to));
        if (Physics2D.Linecast(new(from.X, from.Y), new(to.X, to.Y), CollidesWith, triggers: false, startInside: false) is not { } hit)
        {
            particle.Position += way;
            return;
        }

        Vector3 velocity = particle.Velocity;
        if (Bounce > 0) particle.Velocity = Vector3.Reflect(velocity, new Vector3(hit.Normal, 0)) * Bounce;
        else particle.Lifetime = 0;
        OnHit.Invoke(new ParticleHit(hit.Collider, new Vector3(hit.Point, from.Z), hit.Normal, velocity));
    }
}
