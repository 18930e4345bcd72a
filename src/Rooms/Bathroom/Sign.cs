namespace Pao.Rooms.Bathroom;

/// <summary>The station's name says what its letters do: they jump into the bath.</summary>
static class Sign
{
    public static readonly string[] Letters = ["letter-p", "letter-l", "letter-a", "letter-s", "letter-k"];

    /// <summary>Below the foam, and how far the outer ones must come in to get there.</summary>
    const float Depth = -3.5f, Inward = 0.35f;

    public static void Teach(Animator sign)
    {
        sign.State("Hanging").To("Bathing").When("Success");
        sign.State("Bathing", Dive()).To("Hanging");
    }

    static Animation Dive()
    {
        var dive = new Animation("dive").Sound(2.7f, "plask").At(3.4f, nameof(PAOLetterController.ResetLogo));
        foreach ((int i, string letter) in Letters.Index())
        {
            float jump = 0.2f * i, back = 1.6f + 0.18f * i, inward = Inward * (2 - i);
            dive.Move(letter, Axis.Y, (jump, 0), (jump + 0.2f, 0.5f, Ease.OutQuad), (jump + 0.6f, Depth, Ease.InQuad), (back, Depth),
                    (back + 0.35f, 0.25f, Ease.OutQuad), (back + 0.5f, 0, Ease.InQuad))
                .Move(letter, Axis.X, (jump, 0), (jump + 0.6f, inward), (back, inward), (back + 0.35f, 0))
                .Rotate(letter, (jump + 0.1f, 0), (jump + 0.6f, -180), (back, -180), (back + 0.4f, -360), (back + 0.5f, -360));
        }
        return dive;
    }
}
