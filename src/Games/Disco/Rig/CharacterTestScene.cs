namespace Pao.Games.Disco;

/// <summary>Everybody by themselves, to try their moves: <c>--scene CharacterTest</c> of a developer build.</summary>
public sealed class CharacterTestScene : Scene
{
    static readonly Animation hold = new Animation("hold").Rotate("arm-near", (0, -70)).Rotate("fore-arm-near", (0, -20));

    public override string Path => "Assets/Developer/CharacterTest.scena";

    protected override void Build(SceneBuilder scene)
    {
        GameObject eye = scene.Add("camera");
        (eye.Tag, eye.LocalPosition) = ("MainCamera", new Vector3(0, 0, -10));
        eye.Add(new Camera { Background = new Color(0xA9, 0xD6, 0xC4) });

        GameObject panel = scene.Add<Canvas>(c => c.Kind = CanvasKind.Screen).GameObject;
        panel.Add(new CharacterSwitcher
        {
            panel = panel,
            jumpAudio = scene.Sound("../sounds/note"),
            toggledAudio = scene.Sound("../sounds/disco-more"),
            Characters = [.. Cast.Names.Select(name => AddCharacter(scene, name))],
        });
    }

    static GameObject AddCharacter(SceneBuilder scene, string name)
    {
        Character character = scene.Character(name);
        character.LocalPosition = new Vector3(0, -3, 0);
        character.face.Speak(character.GameObject.Add<AudioSource>());
        Animator moves = character.Need<Animator>();
        moves.Parameter("Speaking");
        moves.Layer("hands");
        moves.State("free").To("hold").When("Holding").Fade(0.2f);
        moves.State("hold", hold).To("free").Unless("Holding").Fade(0.2f);
        return character.GameObject;
    }
}
