namespace Pao.Racing;

/// <summary>A horn at the back, out of which comes whatever this vehicle runs on.</summary>
static class Exhaust
{
    /// <summary>Of the hull's height, from its lower edge.</summary>
    const float Height = 0.3f;

    const float Size = 0.6f;

    public static void Fit(SceneBuilder scene, GameObject vehicle, GameObject body, Rig rig)
    {
        GameObject pipe = scene.Add("exhaust", vehicle);
        pipe.LocalPosition = new Vector3(rig.HullAt.X - rig.Hull.X / 2, rig.HullAt.Y + (Height - 0.5f) * rig.Hull.Y, 0);
        pipe.SetParent(body);
        pipe.LocalScale = new Vector3(Size);
        pipe.Add(new SpriteRenderer { Sprite = scene.Sprite("Vehicles/bits.svg", "pipe") });
        GameObject mouth = scene.Add("puffs", pipe);
        mouth.LocalPosition = new Vector3(-1, 0.1f, 0);
        vehicle.Need<VehicleEngine>().myExhaustPipes = [mouth.Add(new ParticleSystem
        {
            Sprite = scene.Sprite("Vehicles/bits.svg", rig.Exhaust),
            Rate = 11,
            Lifetime = (0.5f, 0.9f),
            Speed = (0.6f, 1.4f),
            Direction = (140, 190),
            Gravity = -0.8f,
            Drag = 1.2f,
            Size = (0.28f, 0.42f),
            Spin = (-60, 60),
            SizeOverLife = [0.5f, 1, 1.3f],
            AlphaOverLife = [1, 0.8f, 0],
            IsEmitting = false,
        })];
    }
}
