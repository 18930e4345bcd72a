namespace Pao.Platformer;

/// <summary>A button: it is on while enough goos or stones lie on it, and tells its targets.</summary>
public class TriggerScript2 : Component
{
    public List<GameObject> targets = [];
    public int activationLimit = 1;
    public GameObject? onSprite, offSprite;
    public Clip? onSound, offSound;

    readonly List<Collider2D> colliders = [];
    bool isActivated;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag is "Goo" or "Boulder" && !colliders.Contains(other)) colliders.Add(other);
        Arbitrate();
    }

    protected override void OnTriggerExit2D(Collider2D other)
    {
        colliders.Remove(other);
        Arbitrate();
    }

    void Arbitrate()
    {
        bool isPressed = colliders.Count >= activationLimit;
        if (isPressed == isActivated) return;
        isActivated = isPressed;
        if (onSprite is not null && offSprite is not null) (onSprite.IsActive, offSprite.IsActive) = (isPressed, !isPressed);
        Sound.Play(isPressed ? onSound : offSound);
        foreach (GameObject target in targets) target.SendMessage(isPressed ? "Activate" : "Deactivate", required: isPressed);
    }
}

public static class ButtonBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">A circle.</param>
        /// <param name="limit">How many must lie on it.</param>
        public TriggerScript2 Button(string mark, GameObject opens, int limit = 1)
        {
            level.Riddle.AddSpot(mark);
            level.Riddle.Open(opens.Name, now => now.IsPressed(mark, limit));
            GameObject button = level.Thing("button", mark);
            level.Area(button);
            return button.Add<TriggerScript2>(b => (b.targets, b.activationLimit, b.onSprite, b.offSprite) =
                ([opens], limit, button.FindAnywhere("button-on"), button.FindAnywhere("button-off")));
        }
    }
}
