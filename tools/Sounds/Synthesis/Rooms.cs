/*
 * Adds reverberation to a mono sound. Both extension methods lengthen the input first, so that
 * InRoom, which returns as many samples as it gets, has space for the echoes; LoopInRoom then cuts
 * off the first pass.
 */
namespace Pao.Tools.Sounds;

static class Rooms
{
    /// <summary>
    /// Delays in samples: at 48000 a second, 1617 is about 34 ms.
    /// </summary>
    static readonly int[] walls = [1617, 1873, 2089, 2311], corners = [241, 83];

    extension(float[] sound)
    {
        /// <summary>Puts a sound into a small room.</summary>
        public float[] Room(float wet = 0.2f, float size = 1) => InRoom([.. sound, .. new float[(int)(0.5f * size * Rate)]], wet, size);

        /// <summary>A loop's last echoes are heard at its beginning.</summary>
        public float[] LoopInRoom(float wet = 0.2f, float size = 1) => InRoom([.. sound, .. sound], wet, size)[sound.Length..];
    }

    static float[] InRoom(float[] sound, float wet, float size)
    {
        var echoes = new float[sound.Length];
        // Each wall feeds its own echo back, duller every round because soft is a low-pass. The
        // size must leave every delay at least one sample.
        foreach (int wall in walls)
        {
            var delay = new float[(int)(wall * size)];
            float soft = 0;
            for (int i = 0, at = 0; i < sound.Length; i++, at = (at + 1) % delay.Length)
            {
                soft += 0.55f * (delay[at] - soft);
                echoes[i] += delay[at] * 0.25f;
                delay[at] = sound[i] + soft * 0.72f;
            }
        }
        foreach (int corner in corners)
        {
            var delay = new float[corner];
            for (int i = 0, at = 0; i < sound.Length; i++, at = (at + 1) % corner)
            {
                float late = delay[at];
                delay[at] = echoes[i] + late * 0.5f;
                echoes[i] = late - delay[at] * 0.5f;
            }
        }
        return Mix(sound, echoes.Times(wet));
    }
}
