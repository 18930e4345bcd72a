/*
 * Runs one bubble's life, from growing and drifting to popping after a random delay, at a tap, or
 * when its drinker has too many. PopBubble starts the sound and a short swelling, and
 * DestroyBubble follows when that is done. The bubble shares its drinker's list, so juiceDrinker
 * must be set before Start.
 */
namespace Pao.Rooms.LivingRoom;

/// <summary>Grows, floats about, and pops by itself or under a finger.</summary>
[Requires(typeof(Rigidbody2D)), Requires(typeof(AudioSource))]
public sealed class Bubble : Component
{
    const int bubbleLifeLength = 15, lifeLenghtVar = 5;
    const float GrowTime = 3, popTime = 0.15f;

    static readonly Vector3 popScale = new(1.2f);

    public required List<Clip> popSounds;

    /// <summary>Who blew it.</summary>
    public CharacterDrinksController juiceDrinker = null!;

    List<Bubble> bubbleList = [];
    bool isPopped;

    AudioSource Audio => field ??= Need<AudioSource>();

    public void PopBubble()
    {
        // Timer, finger and drinker can each ask for a pop, and a second request must not start
        // the ending again.
        if (isPopped) return;
        isPopped = true;
        // Taking 0.1 off keeps the index in range even for a draw of 1: with three sounds, 2.9 is
        // cut to 2. The list must not be empty.
        Audio.Clip = popSounds[(int)(Chance.Float() * (popSounds.Count - 0.1f))];
        Audio.Play();
        GameObject.ScaleTo(LocalScale * popScale, popTime, Ease.InQuad).Then(this, nameof(DestroyBubble));
    }

    protected override void Start()
    {
        bubbleList = juiceDrinker.bubbleList;
        // A delayed call, unlike a routine, outlives a visit to another room.
        CallLater(nameof(PopBubble), Chance.Next(bubbleLifeLength - lifeLenghtVar, bubbleLifeLength + lifeLenghtVar));
        float size = Chance.Next(6, 12) * 0.1f;
        LocalScale = Vector3.Zero;
        GameObject.ScaleTo(size, GrowTime);
        // Each axis is stretched from 0..1 to -1..1, so a draw of 0.25 pushes by -0.5.
        Need<Rigidbody2D>().AddImpulse(new Vector2(Chance.Float(), Chance.Float()) * 2 - Vector2.One);
    }

    public void DestroyBubble()
    {
        GameObject.Destroy();
        // Does nothing if the drinker has already taken the bubble out to make room.
        bubbleList.Remove(this);
    }
}
