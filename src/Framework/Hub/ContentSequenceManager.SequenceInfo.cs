namespace Mox.Kaprio.Zuzerovavev;

public sealed partial class ContentSequenceManager
{
    /// <summary>A sequence that is shown, with its scene of today.</summary>
    public sealed class SequenceInfo(SequenceDefinition sequenceDefinition, SceneReference sceneReference)
    {
        public SequenceDefinition SequenceDefinition => sequenceDefinition;

        public SceneReference SceneReference => sceneReference;

        /// <summary>Its place in the strip, counted among the shown ones.</summary>
        public int Index { get; set; }

        /// <summary>Holds the place until the canvas arrives.</summary>
        public GameObject? Placeholder { get; set; }

        public Canvas? Canvas { get; set; }

        public static SceneReference? ActiveScene(SequenceDefinition inst) =>
            inst.ConditionedScenes.FirstOrDefault(scene => scene.IsTrue && !string.IsNullOrEmpty(scene.Scene!.Path))?.Scene;
    }
}
