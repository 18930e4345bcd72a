using System.Security.Cryptography;
using System.Text;

namespace Pao.Shell.Media;

/// <summary>Finds the newest episode of a series, and where it can be played.</summary>
public abstract class VistraPlayer : Component
{
    const int VectorLength = 16;

    /// <summary>Null is <see cref="MediaService.Current"/>.</summary>
    public MediaService? service;

    /// <summary>Empty is the service's own choice.</summary>
    public string seriesID = "";

    public string app_id = "pao_vimmlan_android_prod";

    /// <summary>In kbit/s.</summary>
    public string[] _validBitrates = [];

    protected string _program_id = "", _protocol = "PMD", _multibitrate = "false";
    protected string _media_id = "";
    protected string? _encURL, _decURL;

    protected MediaService Service => service ??= ChooseService();

    /// <summary>Which member of a playout tells its bitrate.</summary>
    protected abstract string BitrateMember { get; }

    protected abstract string UsualSeries { get; }

    protected virtual MediaService ChooseService() => MediaService.Current;

    protected string NewestEpisode =>
        $"{Service.ProgrammeApi}/v3/schema/v1/series/{Uri.EscapeDataString(seriesID == "" ? UsualSeries : seriesID)}/episodes"
        + $"?availability=current&publication_type=ondemand&order=natural:desc&limit=1{Keys}";

    protected string Playouts =>
        $"{Service.PlayoutApi}/v1/{Uri.EscapeDataString(_media_id)}/playouts.json"
        + $"?program_id={_program_id}&protocol={_protocol}&multibitrate={_multibitrate}{Keys}";

    string Keys => $"&app_id={app_id}&app_key={Service.AppKey}";

    /// <summary>Whether it makes sense to ask the service.</summary>
    protected bool IsOnline() => Service.IsOnThisMachine || Platform.Device.IsOnline;

    protected IEnumerator<Wait> GetLatestEpisodeID(string url)
    {
        WebRequest request = Ask(nameof(GetLatestEpisodeID), url);
        yield return Wait.For(request);
        if (HasFailed(nameof(GetLatestEpisodeID), request)) yield break;
        foreach (Answer episode in Answer.Read(request.Text)["data"].Items)
        {
            Answer media = episode["publicationEvent"].First["media"];
            if (media["available"].Text != "true") continue;
            _media_id = media["id"].Text;
            NoteDuration(media["duration"].Text);
        }
    }

    /// <summary>Takes the first playout with a bitrate that will do.</summary>
    protected IEnumerator<Wait> DecryptMediaURL(string url)
    {
        WebRequest request = Ask(nameof(DecryptMediaURL), url);
        yield return Wait.For(request);
        if (HasFailed(nameof(DecryptMediaURL), request)) yield break;
        Answer playout =
            Answer.Read(request.Text)["data"].Items.FirstOrDefault(playout => _validBitrates.Contains(playout[BitrateMember].Text));
        _encURL = playout["url"].Text is { Length: > 0 } found ? found : null;
        if (_encURL is null) yield break;
        Log.Info($"Chosen bitrate: {playout[BitrateMember].Text}");
        try
        {
            _decURL = Decrypt(_encURL);
        }
        catch (Exception e) when (e is FormatException or CryptographicException or ArgumentException)
        {
            Log.Warning($"The address of {this} can't be decrypted ({e.GetType().Name}).");
        }
    }

    protected virtual void NoteDuration(string duration) { }

    /// <summary>The service could not be reached.</summary>
    protected virtual void LoseConnection() { }

    protected WebRequest Ask(string what, string url)
    {
        Log.Info($"{what}: {Service.Hide(url)}");
        return Web.Get(url);
    }

    protected bool HasFailed(string what, WebRequest request)
    {
        if (!request.Failed) return false;
        Log.Error($"VistraAPI->{what}: {Service.Hide(request.Error)}");
        LoseConnection();
        return true;
    }

    string Decrypt(string url)
    {
        byte[] bytes = Convert.FromBase64String(url);
        using var aes = Aes.Create();
        aes.Key = Encoding.UTF8.GetBytes(Service.Secret);
        return Encoding.UTF8.GetString(aes.DecryptCbc(bytes.AsSpan(VectorLength), bytes.AsSpan(0, VectorLength)));
    }
}
