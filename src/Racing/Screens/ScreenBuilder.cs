namespace Pao.Racing;

/// <summary>Makes the templates of the screens.</summary>
public sealed class ScreenBuilder(SceneBuilder scene, CameraController camera, Shutter shutter, Dictionary<string, Clip> sounds)
{
    const float MusicVolume = 0.75f;

    /// <summary>An empty one, switched off. What is built into it is copied with it.</summary>
    /// <param name="music">A file of the folder "Screens/music".</param>
    public SceneBehaviour Add(string name, Clip? music = null)
    {
        GameObject screen = scene.Add(name);
        screen.IsActive = false;
        screen.Add(new SoundShelf { clips = sounds });
        SceneBehaviour behaviour = screen.Add(new SceneBehaviour
        {
            mainCamera = camera,
            shutter = shutter.Blades,
            loadingIndicator = shutter.Indicator,
        });
        AudioSource source = screen.Need<AudioSource>();
        source.Clip = music;
        source.Loop = true;
        source.PlayOnAwake = music != null;
        source.Volume = MusicVolume;
        return behaviour;
    }
}
