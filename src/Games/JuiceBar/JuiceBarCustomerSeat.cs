namespace Pao.Games.JuiceBar;

/// <summary>A chair at the bar. Its customer is on while somebody sits there.</summary>
public sealed class JuiceBarCustomerSeat : Component
{
    const float Below = -3.4f;

    /// <summary>The first child holds the order.</summary>
    public required GameObject customer;

    public required GameObject orderContainer, scoreText;

    /// <summary>Where guests sit. Whoever is there is its first child.</summary>
    public required GameObject character;

    public Guest Guest => character.GetInChildren<Guest>()!;

    /// <summary>Somebody pops up from behind the bar.</summary>
    public void Welcome(GameObject template)
    {
        GameObject guest = template.Copy(character, character.Position);
        guest.Name = template.Name;
        guest.LocalRotation = Quaternion.Identity;
        character.LocalPosition = Vector3.Zero;
        character.MoveFrom(Axis.Y, Below, 0.5f, Ease.OutQuad, Space.Local);
        orderContainer.ScaleFrom(0, 0.7f, Ease.OutElastic);
    }

    /// <summary>The very thought of it tickles.</summary>
    public void ThinkOfOrder()
    {
        orderContainer.PunchRotation(12, 0.6f);
        Guest.Giggle();
    }

    public void ShowScore(int points)
    {
        scoreText.GetInChildren<Label>(includeInactive: true)!.Text = $"+{points}";
        scoreText.IsActive = true;
        scoreText.ScaleFrom(0, 0.5f, Ease.OutBack);
    }
}
