namespace Pao.Games.Birthday;

/// <summary>Who has come.</summary>
static class Guests
{
    const float Floor = -3.8f;

    /// <summary>A fresh one after each meal; see <see cref="Animator.Override"/>.</summary>
    public const string EatEffect = "Varav_Char_Eat_Effect";

    /// <summary>The birthday child first.</summary>
    static readonly (string Name, float X, float Size, Color Skin)[] all =
    [
        ("silke", 0, 1.85f, new(168, 124, 144)), ("nuli", -3.7f, 1.6f, new(168, 124, 144)), ("eldur", 3.8f, 1.64f, new(166, 199, 107)),
    ];

    public static readonly Animation Contented = new Animation(EatEffect)
        .Scale("body", (0, 1), (0.25f, 1.12f), (0.6f, 1.08f), (1, 1.1f), (1.4f, 1))
        .Rotate("arm-near", (0, 0), (0.25f, 40), (1.1f, 40), (1.4f, 0))
        .Rotate("fore-arm-near", (0, 0), (0.25f, 60), (0.5f, 40), (0.75f, 60), (1, 40), (1.4f, 0));

    public static List<Character> Invite(SceneBuilder scene)
    {
        GameObject floor = scene.Add("guests");
        floor.LocalPosition = new Vector3(0, Floor, 0);
        return [.. all.Select(guest => Invite(scene, floor, guest.Name, guest.X, guest.Size, guest.Skin))];
    }

    static Character Invite(SceneBuilder scene, GameObject floor, string name, float x, float size, Color skin)
    {
        Shell.Characters.Character actor = scene.Character(name, floor);
        actor.LocalPosition = new Vector3(x, 0, 0);
        actor.GameObject.LocalScale = new Vector3(size, size, 1);
        actor.Face(right: x <= 0);
        LearnToBeFull(actor.Need<Animator>());
        Character guest = actor.GameObject.Add(new Character
        {
            skinColor = skin,
            reactions = [.. Enum.GetValues<Feeling>().Select(feeling => new Reaction(feeling, actor.SoundsOf(feeling)))],
        });
        actor.GameObject.OnTap(guest, g => g.Answer());
        return guest;
    }

    /// <summary>When they stop "Eating", the dish has its effect.</summary>
    static void LearnToBeFull(Animator animator)
    {
        animator.Layer("meals");
        animator.State("hungry").To("tasting").When("Eating");
        animator.State("tasting").To(EatEffect).Unless("Eating");
        animator.State(EatEffect, Contented).To("hungry").Fade(0.2f);
    }
}
