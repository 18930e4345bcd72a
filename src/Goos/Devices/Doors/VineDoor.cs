namespace Pao.Goos;

public static class VineDoorBuilding
{
    /// <summary>From the head to the first piece of its vine, and on from piece to piece.</summary>
    const float Neck = 0.85f, PieceLength = 0.6f, PieceRadius = 0.42f;

    /// <summary>The head ends so far before the end of the doorway.</summary>
    const float HeadRoom = 0.5f;

    extension(LevelBuilder level)
    {
        /// <summary>A bush whose vine bars the way, and is drawn in while somebody lies on its button.</summary>
        /// <param name="mark">A line from the hedge in which the bush grows across the way.</param>
        /// <param name="isSpringy">It kicks bouncy away while it is shut.</param>
        public ForestDoorScript2 VineDoor(string mark, bool isSpringy = false)
        {
            level.Riddle.AddGate(mark);
            float length = level.Plan.Length(mark);
            GameObject door = level.Thing("vine-track", mark), effects = level.Scene.Add("Effects", door);
            GameObject glow = level.Look("glow", effects), bush = level.Scene.Add("Bush", door), look = level.Look("vine-bush", bush);
            GameObject head = level.Scene.Add("Head", door), tail = level.Scene.Add("Tail", door);
            (glow.IsActive, look.LocalAngle, head.LocalPosition) = (false, -door.LocalAngle, new Vector3(length - HeadRoom, 0, 0));
            glow.LocalScale *= 1.4f; // it shines out behind the bush
            SliderJoint2D headSlider = level.VinePart(head), tailSlider = level.VinePart(tail);
            tail.Add(new FixedJoint2D { ConnectedBody = head.Need<Rigidbody2D>() });
            List<GameObject> leafs = level.Vine(head, length);
            GameObject face = level.Look("vine-head", head);
            face.LocalAngle = -door.LocalAngle;

            ForestDoorScript2 script = isSpringy
                ? door.Add(new ForestDoorWithSpring { springColliders = [level.Spring(door, face)] })
                : door.Add<ForestDoorScript2>();
            script.headObject = head;
            script.bushObject = bush;
            script.glowObject = glow;
            script.leafs = leafs;
            (script.headSlider, script.tailSlider, script.vanisher) = (headSlider, tailSlider, level.Daisies(door));
            script.bloom = look.FindAnywhere("vine-bloom")!.Need<SpriteRenderer>();
            (script.leafPsys, script.magisPsys) = (level.Crumbs(bush, "leaf"), level.Crumbs(bush, "spore"));
            (script.aud1, script.aud2) = (door.Add(new AudioSource { Volume = 0.6f }), door.Add<AudioSource>());
            (script.movementSound, script.openingSound, script.closingSound) =
                (level.Sound("vine-slides"), level.Sound("vine-in"), level.Sound("vine-out"));

            door.Layer = GooLayers.Touchable;
            door.Add(new BoxCollider2D
            {
                Size = new Vector2(length, 2),
                Offset = new Vector2(-length / 2 - PieceRadius, 0),
                IsTrigger = true,
            });
            var swallows = door.Add(new ForestDoorBushScript
            {
                bush = look,
                pSystem = level.Crumbs(bush, "leaf"),
                rustle = level.Sound("leaf"),
            });
            look.OnTap(swallows, b => b.StartShaking());
            face.OnTap(swallows, b => b.StartShaking());
            return script;
        }

        SliderJoint2D VinePart(GameObject part)
        {
            part.Layer = GooLayers.InTheWalls;
            part.Add(new Rigidbody2D
            {
                Mass = 3,
                Drag = 3,
                Freeze = Freeze2D.Rotation,
                IsSmooth = true,
            });
            return part.Add(new SliderJoint2D { Limits = (0, 4.95f) });
        }

        /// <summary>All pieces that hang on the head, and the leaves on them.</summary>
        List<GameObject> Vine(GameObject head, float length)
        {
            for (float at = Neck; at < length - HeadRoom - 0.1f; at += PieceLength) Piece("vine-piece", at, 0, PieceRadius);
            List<GameObject> leafs = [];
            for (int i = 0; i < 5; i++)
            {
                int side = i % 2 * 2 - 1;
                GameObject leaf = Piece("vine-leaf", 2.9f - 0.5f * i, side * 0.26f, 0.15f);
                leaf.Children[0].LocalScale *= new Vector3(1, side, 1);
                leafs.Add(leaf);
            }
            head.Add(new CircleCollider2D { Radius = HeadRoom });
            head.Add<WindingVine>();
            return leafs;

            GameObject Piece(string kind, float behind, float beside, float radius)
            {
                GameObject piece = level.Scene.Add($"TentaclePiece {behind}", head);
                (piece.Layer, piece.LocalPosition) = (GooLayers.InTheWalls, new Vector3(-behind, beside, 0));
                piece.Add(new CircleCollider2D { Radius = radius });
                level.Look(kind, piece);
                return piece;
            }
        }

        SpringStuff Spring(GameObject door, GameObject look) => level.Feeler(door, 1.5f).Add(new SpringStuff
        {
            look = look,
            sound = level.Sound("spring"),
        });

        /// <summary>They grow in the hedge on both sides of the bush, and close while it blooms.</summary>
        VanishingScript Daisies(GameObject door)
        {
            GameObject bed = level.Scene.Add("Vanisher", door);
            bed.Layer = GooLayers.Touchable;
            BoxCollider2D[] areas = [.. Enumerable.Range(0, 2).Select(_ => bed.Add(new BoxCollider2D
            {
                Size = new Vector2(1.4f, 6),
                Offset = new Vector2(-0.8f, 0),
                IsTrigger = true,
                Enabled = false,
            }))];
            return bed.Add(new VanishingScript
            {
                colliders = areas,
                objectsToVanish = [.. new[] { -2.3f, -1.5f, 1.5f, 2.3f }.Select(Daisy)],
            });

            GameObject Daisy(float beside)
            {
                GameObject daisy = level.Scene.Add("daisy", bed);
                (daisy.Layer, daisy.LocalPosition) = (GooLayers.Wall, new Vector3(-0.8f, beside, 0));
                daisy.Add(new CircleCollider2D { Radius = 0.25f });
                daisy.Add<VanishingUtilityScript>();
                level.Look("daisy", daisy).LocalAngle = 20 * beside;
                return daisy;
            }
        }
    }
}

/// <summary>All pieces of a vine go round the same bends, one after the other.</summary>
sealed class WindingVine : Component
{
    const float Depth = 0.17f, Bends = 1.7f;

    protected override void LateUpdate()
    {
        foreach (GameObject piece in GameObject.Children)
            if (piece.Children is [var look, ..])
                look.LocalPosition = new Vector3(0, Depth * MathF.Sin((GameObject.LocalPosition.X + piece.LocalPosition.X) * Bends), 0);
    }
}
