namespace Pao.Shell.Media;

/// <summary>Where stories and films come from, and the keys that it takes to ask for them.</summary>
/// <param name="ProgrammeApi">Answers what is new.</param>
/// <param name="PlayoutApi">Answers where it can be played.</param>
/// <param name="Images">Where its pictures lie.</param>
/// <param name="IsOnThisMachine">It answers without any network.</param>
public sealed record MediaService(
    string ProgrammeApi, string PlayoutApi, string Images, string AppKey, string Secret, string StorySeries, string FilmSeries,
    bool IsOnThisMachine = false)
{
    static MediaService? current, carried;

    /// <summary>The one of the settings, or else the one that the app carries.</summary>
    public static MediaService Current
    {
        get => current ??= FromSettings() ?? Carried;
        set => current = value;
    }

    public static MediaService Carried => carried ??= CarriedService.Start().Access;

    /// <summary>
    /// Null unless all of them are set: media_programme_api, media_playout_api, media_images, media_app_key, media_secret,
    /// media_story_series, media_film_series.
    /// </summary>
    public static MediaService? FromSettings()
    {
        string[] names = ["programme_api", "playout_api", "images", "app_key", "secret", "story_series", "film_series"];
        string?[] values = [.. names.Select(name => Settings.Get("media_" + name))];
        if (values is [{ } programme, { } playout, { } images, { } key, { } secret, { } story, { } film])
            return new MediaService(programme, playout, images, key, secret, story, film);
        if (values.Any(value => value is not null))
            Log.Warning("The media service is not used, because these settings are missing: "
                + string.Join(", ", names.Where((_, i) => values[i] is null).Select(name => "media_" + name)));
        return null;
    }

    /// <summary>Takes keys and addresses out of a text for the log.</summary>
    public string Hide(string? text)
    {
        text ??= "";
        foreach (string secret in (string[])[AppKey, Secret, ProgrammeApi, PlayoutApi, Images, HostOf(ProgrammeApi), HostOf(PlayoutApi),
            HostOf(Images)])
            if (secret != "")
                text = text.Replace(secret, "");
        return text;
    }

    /// <summary>Connection errors name it alone.</summary>
    static string HostOf(string address) => Uri.TryCreate(address, UriKind.Absolute, out Uri? uri) ? uri.Authority : "";
}
