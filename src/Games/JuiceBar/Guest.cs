namespace Pao.Games.JuiceBar;

/// <summary>White as paper, and longing for a colour: whoever drinks here turns into what was in the glass.</summary>
public sealed class Guest : Component
{
    const float TimeToTurn = 1, TimeToRegret = 1.3f;

    /// <summary>So much of the juice shows in the fur.</summary>
    const float Strength = 0.66f;

    /// <summary>The mouth, seen from where a guest sits, and how the glass is held there.</summary>
    static readonly Vector3 mouth = new(0.55f, 1.5f, 0);

    public required SpriteRenderer[] coat;
    public required GameObject smile, open;
    public required AudioSource source;
    public required Clip slurp, wrong, giggle;

    Routine? tasting;

    public void Turn(Color juice, float seconds = TimeToTurn)
    {
        tasting?.Stop();
        foreach (SpriteRenderer part in coat) part.ColorTo(Color.Lerp(Color.White, juice, Strength), seconds, Ease.Linear);
    }

    /// <summary>Empties the glass.</summary>
    public void Drink(JuiceGlass glass)
    {
        source.PlayOneShot(slurp);
        Turn(JuiceBarController.ColorToScenaColor(glass.color));
        glass.MoveTo(Position + mouth with { Z = glass.Position.Z - Position.Z }, 0.3f);
        glass.RotateTo(40, 0.5f);
        glass.juiceRenderer.ScaleTo(Axis.Y, 0, 1.2f, Ease.InQuad).Delay(0.3f);
    }

    /// <summary>Drinks the wrong juice: the colour goes away again, and the wish stays.</summary>
    public void Taste(Color juice)
    {
        source.PlayOneShot(wrong);
        Turn(juice, 0.25f);
        tasting = StartRoutine(Regret());
    }

    public void Giggle()
    {
        source.PlayOneShot(giggle);
        this.PunchScale(new Vector3(0.06f, -0.08f, 0), 0.5f);
    }

    public void OpenMouth(bool isOpen) => (open.IsActive, smile.IsActive) = (isOpen, !isOpen);

    IEnumerator<Wait> Regret()
    {
        OpenMouth(true);
        this.ShakeRotation(7, 0.9f);
        yield return Wait.Seconds(TimeToRegret);
        OpenMouth(false);
        foreach (SpriteRenderer part in coat) part.ColorTo(Color.White, 0.5f, Ease.Linear);
    }
}
