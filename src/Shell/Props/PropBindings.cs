namespace Pao.Shell;

/// <summary>The short forms in which a scene gives a piece a behaviour together with the touch that works it.</summary>
public static class PropBindings
{
    /// <summary><c>room.Piece("frog").AddOnTap(new PlayRandomSound { audioClips = croaks }, p => p.PlayClip());</c></summary>
    public static T AddOnTap<T>(this GameObject piece, T component, Action<T> tapped) where T : Component
    {
        piece.Add(component).GameObject.OnTap(component, tapped);
        return component;
    }

    public static T AddOnTap<T>(this GameObject piece, Action<T> tapped) where T : Component, new() => piece.AddOnTap(new T(), tapped);

    /// <summary>Makes it the door to an activity: <c>room.Piece("cupboard").Opens&lt;MemoryScene&gt;();</c></summary>
    public static GameObject Opens<TScene>(this GameObject piece) where TScene : Scene, new() => piece.Opens(new TScene().Path);

    public static GameObject Opens(this GameObject piece, string scene) =>
        piece.OpensBy(piece.Add(new OpenSceneOnButtonPress { _sceneReference = new SceneReference(scene) }));

    /// <summary>Makes it a door behind which there is another activity each time.</summary>
    public static GameObject OpensAnyOf(this GameObject piece, params Scene[] scenes) => piece.OpensBy(
        piece.Add(new OpenRandomSceneOnButtonPress { _sceneReferences = [.. scenes.Select(scene => new SceneReference(scene.Path))] }));

    static GameObject OpensBy(this GameObject piece, SceneOpener opener) =>
        piece.OnTap(opener, o => o.OnClick()).OnPress(opener, o => o.ButtonDown()).OnRelease(opener, o => o.ButtonUp());

    /// <summary>Lets it wriggle and sound at a tap, when it has nothing else to do then.</summary>
    public static GameObject Tickles(this GameObject piece, Clip giggle, float wriggle = 25) =>
        piece.AddOnTap(new Ticklish { giggle = giggle, wriggle = wriggle }, t => t.Giggle()).GameObject;

    /// <summary>Lets it shrink a little while a finger is on it.</summary>
    public static GameObject ShrinkOnPress(this GameObject piece, float to = 0.9f)
    {
        ScaleOnPress press = piece.Add(new ScaleOnPress { scaleToPercentage = to });
        return piece.OnPress(press, p => p.TouchDown()).OnRelease(press, p => p.TouchUp());
    }
}
