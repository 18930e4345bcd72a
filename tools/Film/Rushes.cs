namespace Pao.Tools.Film;

/// <summary>Single pictures, to judge a scene before it is filmed.</summary>
sealed class Rushes(World world, PictureHost host)
{
    public void Draw(float[] seconds)
    {
        foreach (float second in seconds.Order())
        {
            while (world.Clock.Now < second)
            {
                world.Frame(Recorder.FrameTime);
                world.EndFrame();
            }
            host.Draw();
            File.WriteAllBytes($"/tmp/film-{second}.png", Images.ToPng(host.Take()));
        }
    }
}
