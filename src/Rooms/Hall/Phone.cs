/*
 * Wires the hall's phone out of three things that share one list of animal names: an animator, a
 * set of sounds and a controller. Each name is at once a state, its trigger, a sound and a
 * picture. A tap goes to the controller, which fires the next trigger and plays the sound at the
 * same index. The answer's animation ends by calling ResetPhone, and only then does another tap
 * count.
 */
namespace Pao.Rooms.Hall;

/// <summary>Wrong number, every time. Whoever answers shows in the phone's face.</summary>
static class Phone
{
    /// <summary>
    /// Every name needs its own picture and sound: "cow" asks for "phone-cow" in both places.
    /// </summary>
    static readonly string[] animals = ["cow", "frog", "sheep", "pig"];

    public static void Add(SceneBuilder scene, Artwork room)
    {
        GameObject phone = room.Piece("phone");
        Animator animator = phone.Add<Animator>();
        AnimatorState quiet = animator.State("quiet");
        foreach (string animal in animals)
        {
            // The trigger bears the state's name, so triggerNames can be a plain copy of animals.
            quiet.To(animal).When(animal);
            animator.State(animal, Answer(animal)).To("quiet").Fade(0.1f);
        }
        PhoneController controller = phone.Add(new PhoneController
        {
            triggerNames = [.. animals],
            animalSounds = [.. animals.Select(animal => phone.AddSound(scene.Sound("phone-" + animal)))],
        });
        phone.OnTap(controller, p => p.OnPhoneTapped());
    }

    /// <summary>The phone rings, and then an animal speaks for a while.</summary>
    static Animation Answer(string animal) => new Animation(animal)
        .Rotate("phone-body", (0, 0), (0.05f, 4), (0.1f, -4), (0.15f, 4), (0.2f, -4), (0.25f, 4), (0.3f, -4), (0.35f, 4), (0.45f, 0),
            (1.2f, 0), (1.45f, 5), (1.85f, -5), (2.2f, 0))
        .Move("handset", Axis.Y, (0, 0), (0.1f, 0.12f), (0.2f, 0.04f), (0.3f, 0.14f), (0.4f, 0.04f), (0.6f, 0.95f, Ease.OutQuad),
            (0.85f, 0.3f, Ease.InQuad), (2.3f, 0.3f), (2.45f, 0.5f), (2.65f, 0, Ease.InQuad))
        .Rotate("handset", (0.1f, 5), (0.2f, -5), (0.3f, 5), (0.4f, 0), (0.62f, 14), (0.85f, 0), (1.4f, 7), (1.8f, -7), (2.2f, 0))
        .Show("phone-" + animal, (0, false), (0.55f, true), (2.45f, false))
        .Show("phone-case", (0, true), (0.75f, false), (2.3f, true))
        .Squash("phone-body", 0.55f, 0.14f)
        .Scale("phone-" + animal, (0.55f, 0.7f), (0.8f, 1.14f, Ease.OutBack), (1, 1.07f), (2.3f, 1.07f), (2.45f, 0.8f))
        .At(2.7f, nameof(PhoneController.ResetPhone));
}
