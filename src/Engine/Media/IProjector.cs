namespace Pao.Engine;

/// <summary>Shows one film, for <see cref="VideoPlayer"/>.</summary>
interface IProjector
{
    /// <summary>In seconds.</summary>
    double Time { get; set; }

    /// <summary>In seconds; 0 while nobody knows.</summary>
    double Length { get; }

    /// <summary>0 to 1, under the volume of all sound.</summary>
    float Volume { set; }

    bool HasEnded { get; }

    /// <summary>Why it can't go on, for the log.</summary>
    string? Trouble { get; }

    void SetPause(bool isPaused);

    void Stop();

    /// <summary>The moving picture, if it has changed since the last call. The first one comes before anybody lets the film run.</summary>
    Texture? TakePicture();
}
