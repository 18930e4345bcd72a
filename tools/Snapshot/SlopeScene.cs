/*
 * Builds a test scene in which a perspective camera looks down on a road with upright picture
 * cards beside it and a physical ball rolling along it. Build places everything through two local
 * functions: Ground lays a textured plane, Stand puts up a card that turns to the camera. After
 * that two components do the work: Ride shifts the road's texture while the mesh stays put, and
 * Gift reacts when the ball reaches its trigger.
 */
namespace Pao.Tools;

/// <summary>
/// How flat drawings and depth go together: a road that repeats for ever, pines that face the camera, a ball that rolls into presents.
/// <c>--scene Slope --do "wait 2; shot slope.png"</c>
/// </summary>
public sealed class SlopeScene : Scene
{
    const float RoadWidth = 8, Far = 160;

    public override string Path => "Assets/Tools/Slope.scena";

    protected override void Build(SceneBuilder scene)
    {
        GameObject eye = scene.Add("camera");
        (eye.Position, eye.Rotation) = (new Vector3(0, 7, -6), Angles.Euler(24, 0, 0));
        eye.Add(new Camera { IsOrthographic = false, FieldOfView = 62, Far = 200, Background = new Color(166, 211, 220) });

        // The snow lies 0.02 below the road, because two surfaces at the same height would flicker
        // through each other.
        Ground("snow", 400, -0.02f);
        MeshRenderer road = Ground("road", RoadWidth, 0);
        scene.Add(new Ride { road = road });
        // One unit thick and centred at -0.5, so its top is at height 0, level with the road. The
        // ball, with radius 1, starts at height 1 and so just touches it.
        scene.Add("floor").Add(new BoxCollider3D { Size = new Vector3(200, 1, 200), Center = new Vector3(0, -0.5f, 0) });

        // Even numbers stand on the left, odd ones on the right, 6.5 to 8.5 from the middle and so
        // clear of the road's edge at 4. Pine 5 stands at x = 6.5 + 2 = 8.5, z = 20.
        for (int i = 0; i < 16; i++) Stand("pine", i % 2 == 0 ? -6.5f - i % 3 : 6.5f + i % 3, i * 4).LocalScale = new Vector3(1.6f);
        Stand("sledge", 2, 2);
        for (int i = 0; i < 3; i++)
        {
            // Gifts stand at z = 9, 16 and 23 with the ball's own x of -1.5, so that it meets them
            // one after another.
            GameObject gift = Stand("gift", -1.5f, 9 + i * 7);
            gift.Add(new SphereCollider3D { Radius = 0.8f, IsTrigger = true });
            gift.Add<Gift>();
        }

        GameObject ball = scene.Add("ball");
        ball.Position = new Vector3(-1.5f, 1, 2);
        ball.Add(new MeshRenderer
        {
            Mesh = Mesh.Sphere(1),
            Texture = scene.Pattern("slope.svg", "ball").Texture,
            IsLit = true,
            Material = new Material { IsSolid = true },
        });
        ball.Add(new SphereCollider3D { Radius = 1 });
        ball.Add(new Rigidbody3D { IsSmooth = true, Velocity = new Vector3(0, 0, 6) });

        MeshRenderer Ground(string pattern, float width, float height)
        {
            Sprite tile = scene.Pattern("slope.svg", pattern);
            GameObject ground = scene.Add(pattern);
            ground.Position = new Vector3(0, height, Far / 2 - 10);
            return ground.Add(new MeshRenderer
            {
                Mesh = Mesh.Ground(width, Far, pattern == "road" ? RoadWidth : tile.Size.X),
                Texture = tile.Texture,
                Material = new Material { IsSolid = true },
            });
        }

        GameObject Stand(string piece, float x, float z)
        {
            GameObject card = scene.Add(piece);
            card.Position = new Vector3(x, 0, z);
            card.Add(new SpriteRenderer { Sprite = scene.Sprite("slope.svg", piece) });
            card.Add<FacesCamera>();
            return card;
        }
    }

    sealed class Ride : Component
    {
        public required MeshRenderer road;

        /// <summary>
        /// Scaled by the frame's time, so the speed doesn't depend on the frame rate: 0.4 of the
        /// texture's length a second.
        /// </summary>
        protected override void Update() => road.OwnMaterial.TextureOffset -= new Vector2(0, 0.4f * Time.Delta);
    }

    sealed class Gift : Component
    {
        protected override void OnTriggerEnter3D(Collider3D other) =>
            this.MoveBy(new Vector3(1, 4, 0), 0.8f).Then(() => GameObject.Destroy());
    }
}
