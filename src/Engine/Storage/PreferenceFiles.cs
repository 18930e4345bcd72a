using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Pao.Engine;

/// <summary>
/// Preferences on disk: one file with all small values and the names of the large texts' files, and beside it what it was one save before.
/// A text's file is named after its content, so it never changes once written, and damage shows.
/// </summary>
sealed class PreferenceFiles(string folder)
{
    readonly string valuesFile = Path.Combine(folder, "values.json");

    /// <summary>Files that may be good, though they can't be read in this run. While one is in its place, nothing is saved.</summary>
    readonly HashSet<string> unread = [];

    /// <summary>The large texts that the values on disk name.</summary>
    HashSet<string> savedTexts = [];

    /// <summary>Where something can't be read, the save before steps in.</summary>
    /// <param name="setsAside">Whether it is also taken out of the way: only who may save does that.</param>
    public Dictionary<string, object> Load(bool setsAside)
    {
        string earlier = SafeFile.EarlierOf(valuesFile);
        string newest;
        try
        {
            // On Windows a save that fails can leave only the one before it.
            newest = IsThere(valuesFile) ? valuesFile : earlier;
            if (!IsThere(newest))
            {
                if (setsAside) SetStrangersAside();
                return [];
            }
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            unread.Add(valuesFile);
            Log.Error(e, $"{folder} can't be entered. To keep what may be there, nothing is saved in this run");
            return [];
        }
        SavedValues saved = Read(newest);
        var values = saved.Values;
        bool isWhole = !saved.IsDamaged && saved.Unusable.Count == 0;
        if (!isWhole && File.Exists(earlier))
            foreach (var (key, value) in Read(earlier).Values) values.TryAdd(key, value);
        savedTexts = [.. values.Values.OfType<LargeText>().Select(text => text.File!)];
        if (setsAside)
            if (isWhole) SetStrangersAside();
            else SetAside(saved);
        return values;
    }

    public void Save(IEnumerable<KeyValuePair<string, object>> values)
    {
        if (unread.Count > 0) return;
        SafeFile.MakeFolder(folder);
        var content = new PreferenceContent();
        foreach (var (key, value) in values)
            switch (value)
            {
                case int number: content.Ints[key] = number; break;
                case float number: content.Floats[key] = number; break;
                case string text: content.Texts[key] = text; break;
                case LargeText large: content.LargeTexts[key] = large.File ??= Write(large.Text!); break;
            }
        SafeFile.Write(
            valuesFile, JsonSerializer.SerializeToUtf8Bytes(content, PreferenceFormat.Default.PreferenceContent), keepsEarlier: true);
        HashSet<string> texts = [.. content.LargeTexts.Values];
        DeleteAllBut([.. texts, .. savedTexts]);
        savedTexts = texts;
    }

    /// <summary>Fails where <see cref="File.Exists"/> says no because it wasn't let in.</summary>
    static bool IsThere(string file)
    {
        try
        {
            File.GetAttributes(file);
            return true;
        }
        catch (Exception e) when (e is FileNotFoundException or DirectoryNotFoundException)
        {
            return false;
        }
    }

    SavedValues Read(string file)
    {
        try
        {
            // As a text, so that a damaged letter costs no more than itself.
            return new(File.ReadAllText(file));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error(e, $"Preferences could not be read: {file}");
            unread.Add(file);
            return new("");
        }
    }

    void SetAside(SavedValues saved)
    {
        try
        {
            bool isWorse = saved.IsDamaged || unread.Count > 0;
            string aside = SafeFile.NameAside(isWorse ? folder : valuesFile);
            if (isWorse) SetFilesAside(aside);
            else File.WriteAllLines(aside, saved.Unusable);
            Save(saved.Values);
            Log.Error($"Some preferences could not be used and were set aside as {aside}");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // On a full disk, say. This is tried again at the next start.
            Log.Error(e, "Some preferences could not be used, nor set aside");
            if (unread.Count > 0) Log.Error("To keep what couldn't be read, nothing is saved in this run");
        }
    }

    /// <summary>
    /// Large texts that no save names would be deleted with the next one. They may have come before the values that do: in a folder that is
    /// copied or synchronised.
    /// </summary>
    void SetStrangersAside()
    {
        try
        {
            string[] strangers = Directory.Exists(folder) ? Unnamed() : [];
            string earlier = SafeFile.EarlierOf(valuesFile);
            if (strangers.Length > 0 && File.Exists(earlier))
            {
                string before = File.ReadAllText(earlier);
                strangers = [.. strangers.Where(path => !before.Contains(Path.GetFileName(path)))];
            }
            if (strangers.Length == 0) return;
            string aside = Directory.CreateDirectory(SafeFile.NameAside(folder)).FullName;
            foreach (string path in strangers) MoveInto(aside, path);
            Log.Error($"Photos or other texts that no value names were set aside as {aside}");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error(e, "What no value names could not be set aside");
        }
    }

    /// <summary>With the large texts that only the damaged file could name.</summary>
    void SetFilesAside(string aside)
    {
        Directory.CreateDirectory(aside);
        foreach (string file in (string[])[valuesFile, SafeFile.EarlierOf(valuesFile)])
        {
            string kept = Path.Combine(aside, Path.GetFileName(file));
            if (unread.Contains(file)) File.Move(file, kept);
            else if (File.Exists(file)) File.Copy(file, kept);
            unread.Remove(file);
        }
        foreach (string path in Unnamed()) MoveInto(aside, path);
    }

    string[] Unnamed() =>
        [.. Directory.GetFiles(folder, "*" + LargeText.Ending).Where(path => !savedTexts.Contains(Path.GetFileName(path)))];

    static void MoveInto(string aside, string path) => File.Move(path, Path.Combine(aside, Path.GetFileName(path)));

    /// <summary>The text, or null when its file is missing or damaged.</summary>
    public string? Read(LargeText large)
    {
        if (large.Text != null || large.File == null) return large.Text;
        var path = Path.Combine(folder, large.File);
        try
        {
            var bytes = File.ReadAllBytes(path);
            if (NameFor(bytes) == large.File) return large.Text = Encoding.UTF8.GetString(bytes);
            Log.Error($"A saved text is damaged and was set aside as {SafeFile.SetAside(path)}");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error(e, $"A saved text could not be read: {path}");
        }
        return null;
    }

    string Write(string text)
    {
        var bytes = Encoding.UTF8.GetBytes(text);
        var name = NameFor(bytes);
        SafeFile.Write(Path.Combine(folder, name), bytes);
        return name;
    }

    void DeleteAllBut(HashSet<string> used)
    {
        foreach (var path in Directory.EnumerateFiles(folder))
            if (Path.GetExtension(path) is LargeText.Ending or SafeFile.UnfinishedEnding && !used.Contains(Path.GetFileName(path)))
                File.Delete(path);
    }

    static string NameFor(byte[] content) => Convert.ToHexString(SHA256.HashData(content).AsSpan(0, 16)) + LargeText.Ending;
}
