/*
 * Builds one inactive template for each decoration from a single drawing. A first loop gives all
 * of them what they share: the drawn piece, DecorationObjectBehaviour and a remove button. After
 * that each index from 0 to 10 gets its own behaviour, animation or particles, with Part, Shade
 * and Scatter finding or making the pieces. The index ties everything together: the place in the
 * array, the name of the piece and decorationIndex must stay the same number.
 */
namespace Pao.Racing;

/// <summary>Makes the templates of what can be put on a vehicle. Each does something on the road.</summary>
static class DecorationBuilder
{
    /// <summary>Of what they blow and squirt over the vehicle.</summary>
    const int BeforeAll = 95;

    /// <summary>
    /// Scales only the drawing and not the object around it, so positions, colliders and particles
    /// on that object are in unscaled units.
    /// </summary>
    const float Size = 0.62f;

    public static GameObject[] BuildAll(SceneBuilder scene)
    {
        Artwork sheet = scene.Draw("Garage/decorations.svg", isSeenLater: true);
        // The sheet stays as a hidden store: the shades and the sprites of the particles are taken
        // from it later.
        sheet.GameObject.IsActive = false;
        // The count must be at least 11, since the indices up to 10 are used below.
        var all = new GameObject[VersionChangesController.currentDecorationsCount];
        for (int i = 0; i < all.Length; i++)
        {
            GameObject drawn = sheet.Piece($"decoration-{i}"), thing = scene.Add($"decoration {i}");
            thing.IsActive = false;
            // Before the local position and scale are set, as these are relative to the new
            // parent.
            drawn.SetParent(thing);
            (drawn.LocalPosition, drawn.LocalScale, drawn.IsActive) = (Vector3.Zero, new Vector3(Size), true);
            drawn.PutInOrder(VehicleBuilder.Worn);
            thing.Add<DecorationObjectBehaviour>();
            thing.Add(new DecorationRemoveButtonBehaviour { decorationIndex = i });
            all[i] = thing;
        }

        // From here on Part looks inside the templates, so the loop must have moved every drawing
        // into its own.
        all[0].AddOnTap(new Balloon { skin = Part(0, "balloon"), pop = scene.Sound("balloon-pops") }, b => b.Pop());
        LetFloat(all[0]);
        all[1].AddOnTap(new Duck { quack = scene.Sound("duck") }, d => d.Quack());
        all[2].Add(new Pinwheel { vanes = Part(2, "vanes") });
        all[3].AddOnTap(new Horn { toot = scene.Sound("horn") }, h => h.Toot());
        // The last keys equal the first, 10 degrees and full width, so the loop has no jerk. The
        // kite and the mirrors below keep to this too.
        Part(4, "pants").Add<AnimationPlayer>().Add(new Animation("flutter")
            .Rotate("", (0, 10), (0.3f, -6, Ease.InOutSine), (0.6f, 10, Ease.InOutSine))
            .Scale("", Axis.X, (0, 1), (0.3f, 0.88f, Ease.InOutSine), (0.6f, 1, Ease.InOutSine)).Loop());
        // At 16 a second for 2.2 seconds, about 35 papers are in the air at once.
        Scatter(5, "paper", new Vector3(-0.3f, 0.15f, 0), p =>
        {
            p.Rate = 16;
            p.Lifetime = 2.2f;
            p.Speed = (0.2f, 0.6f);
            p.Size = 0.4f;
            p.Gravity = 0.6f;
            p.Sway = 0.8f;
        }).Add<WorksWhileDriving>();
        // The negative gravity lets the bubbles rise. At 1.25 a second for 2 to 3 seconds there
        // are about three at a time.
        Scatter(6, "soap", new Vector3(0, 0.65f, 0), p =>
        {
            p.Rate = 1.25f;
            p.Lifetime = (2, 3);
            p.Speed = (0.5f, 0.9f);
            p.Size = (0.25f, 0.5f);
            p.Gravity = -0.4f;
            p.Sway = 0.6f;
        });
        // The shut shade is already part of the drawing; the two others are fetched from the sheet
        // and start hidden.
        all[7].AddOnTap(new Umbrella
        {
            shades = [Part(7, "shade-shut"), Shade("shade-open"), Shade("shade-turned")],
            snap = scene.Sound("umbrella"),
        }, u => u.Change());
        Part(8, "kite").Add<AnimationPlayer>().Add(new Animation("fly")
            .Rotate("", (0, -8), (0.9f, 10, Ease.InOutSine), (1.8f, -8, Ease.InOutSine))
            .Move("", (0, 0, 0), (0.7f, -0.2f, 0.18f, Ease.InOutSine), (1.8f, 0, 0, Ease.InOutSine)).Loop());
        Part(9, "mirrors").Add<AnimationPlayer>().Add(new Animation("turn").Scale("", Axis.X, (0, 1), (0.5f, 0.9f), (1, 1)).Loop());
        // Local space keeps the spots with the vehicle as it moves, and the alpha from 0 to 0.8
        // and back to 0 lets them fade in and out.
        Scatter(9, "spot", new Vector3(0, 0.8f, 0), p =>
        {
            p.Rate = 9;
            p.Lifetime = 1.4f;
            p.Speed = (1.5f, 2.6f);
            p.Size = (0.14f, 0.3f);
            p.Direction = (0, 360);
            p.Space = Space.Local;
            (p.Colors, p.AlphaOverLife) = ([new(255, 224, 143), new(250, 208, 192), new(169, 214, 196), new(174, 148, 194)], [0, 0.8f, 0]);
        });
        // With a rate of 0 and no start of its own it gives off nothing by itself; KetchupRocket
        // is handed the system for its squirt.
        ParticleSystem sauce = Scatter(10, "sauce", new Vector3(-0.8f, 0.4f, 0), p =>
        {
            p.Rate = 0;
            p.PlaysByItself = false;
            p.Lifetime = (0.7f, 1.1f);
            p.Speed = (3, 6);
            p.Size = (0.15f, 0.4f);
            p.Gravity = 6;
            p.Direction = (150, 185);
        }).Need<ParticleSystem>();
        all[10].AddOnTap(new KetchupRocket { sauce = sauce, squirt = scene.Sound("ketchup") }, k => k.Squirt());
        return all;

        // On a string, so that it sways.
        static void LetFloat(GameObject balloon)
        {
            balloon.Layer = VehicleBuilder.Layer;
            // Negative gravity pulls the balloon up against its joint, and the drag calms its
            // swinging.
            balloon.Add(new Rigidbody2D
            {
                Mass = 0.4f,
                GravityScale = -1,
                Drag = 1,
                AngularDrag = 2,
                IsSmooth = true,
            });
            balloon.Add(new CircleCollider2D { Radius = 0.25f, Offset = new Vector2(0, 1) });
            // AttachSelf ties the joints listed here to the vehicle's body, and Detach destroys
            // them. Left out of the list, the joint would never be connected, and the balloon
            // would be placed as if glued. It can swing 55 degrees each way.
            balloon.Need<DecorationObjectBehaviour>().myJoints = [balloon.Add(new HingeJoint2D { Limits = (-55, 55) })];
        }

        // The name must exist in that template; the result is used without a check for null.
        GameObject Part(int index, string name) => all[index].FindAnywhere(name)!;

        GameObject Shade(string name)
        {
            GameObject shade = sheet.Piece(name);
            // Under the scaled drawing, so a scale of one gives it the same size as the shut
            // shade, whose position it takes.
            shade.SetParent(Part(7, "decoration-7"));
            (shade.LocalPosition, shade.LocalScale, shade.IsActive) = (Part(7, "shade-shut").LocalPosition, Vector3.One, false);
            shade.Need<SpriteRenderer>().SortingOrder = VehicleBuilder.Worn + 2;
            return shade;
        }

        // Makes a particle system at a place on the template, with its sprite from the sheet. The
        // place is returned so that the caller can add to it or fetch the system.
        GameObject Scatter(int index, string piece, Vector3 at, Action<ParticleSystem> setUp)
        {
            GameObject place = scene.Add(piece, all[index]);
            place.LocalPosition = at;
            place.Add(new ParticleSystem
            {
                Sprite = sheet.Piece(piece).Need<SpriteRenderer>().Sprite,
                SortingOrder = BeforeAll,
            }, setUp);
            return place;
        }
    }
}
