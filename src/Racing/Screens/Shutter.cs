namespace Pao.Racing;

/// <summary>Six slices of a boiled egg close round the picture. If it takes longer, a chick pedals in the yolk.</summary>
public sealed record Shutter(Animator Blades, GameObject Indicator)
{
    const int Slices = 6;

    /// <summary>How far a slice stands away while it is open.</summary>
    const float Open = 13;

    const float Size = 2, ShutAt = 0.9f, OpensAt = 1.3f, OpenAt = 1.9f;

    public static Shutter Build(SceneBuilder scene, Artwork sheet)
    {
        Overlay.Build(scene, depth: 40).Show(sheet.GameObject);
        GameObject drawn = sheet.Piece("slice"), blades = scene.Add("blades", sheet.GameObject);
        for (int i = 0; i < Slices; i++)
        {
            GameObject holder = scene.Add($"holder-{i}", blades), slice = drawn.Copy(holder);
            (holder.LocalRotation, holder.LocalScale) = (Angles.AroundZ(i * 360f / Slices), new Vector3(Size));
            (slice.Name, slice.LocalPosition, slice.IsActive) = ($"slice-{i}", Vector3.Zero, false);
        }
        drawn.IsActive = false;
        GameObject chick = sheet.Piece("chick");
        (chick.IsActive, blades.SiblingIndex) = (false, 0);
        return new Shutter(BringToLife(blades), Pedalling(chick));
    }

    static Animator BringToLife(GameObject blades)
    {
        blades.Add<Noises>();
        return blades.Add<Animator>(a =>
        {
            a.State("Open");
            a.State("CameraShutterBlink", Close("blink", opensAgain: true)).To("Open").AtEnd();
            a.State("CameraShutterAppear", Close("appear", opensAgain: false));
        });
    }

    static Animation Close(string name, bool opensAgain)
    {
        var close = new Animation(name).At(0, nameof(Noises.Play), "shutter");
        for (int i = 0; i < Slices; i++)
        {
            string slice = $"slice-{i}";
            close.Show(slice, (0, true)).Move(slice, Axis.X, (0, Open / Size), (ShutAt, 0, Ease.OutQuad))
                .Rotate(slice, (0, -50), (ShutAt, 0, Ease.OutQuad));
            if (opensAgain)
                close.Move(slice, Axis.X, (OpensAt, 0), (OpenAt, Open / Size, Ease.InQuad))
                    .Rotate(slice, (OpensAt, 0), (OpenAt, 40, Ease.InQuad));
        }
        return close;
    }

    static GameObject Pedalling(GameObject chick)
    {
        chick.Add<Animator>(a =>
        {
            a.State("Pedal", new Animation("pedal").Rotate("pedals", (0, 0), (0.6f, -360, Ease.Linear))
                .Move("chick-body", Axis.Y, (0, 0), (0.15f, 0.08f), (0.3f, 0), (0.45f, 0.08f), (0.6f, 0)).Loop()).To("Disappear")
                .When("Disappear");
            a.State("Disappear", new Animation("disappear").Scale("", (0, 1), (0.3f, 0, Ease.InBack)));
        });
        return chick;
    }
}
