using System.Diagnostics;

namespace Mox.Kaprio;

/// <summary>Writes lines to a file in the data folder. The first line of a run begins the file anew; later ones follow it.</summary>
/// <param name="appendable">False keeps only the last line.</param>
public sealed class DebugToFile(string fileName, bool echoToConsole = false, bool addTimeStamp = false, bool appendable = true)
{
    bool firstTime = true;

    public void Log(string stringToOutput)
    {
        if (echoToConsole) LogUtils.Log(stringToOutput);
        string line = (addTimeStamp ? Calendar.Now.ToString() : "") + stringToOutput + Environment.NewLine;
        if (appendable && !firstTime) File.AppendAllText(DataFolder.File(fileName), line);
        else File.WriteAllText(DataFolder.File(fileName), line);
        firstTime = false;
    }
}

public static class DebugUtils
{
    /// <summary>Writes who called, whatever the log level.</summary>
    public static void LogCallStack(string prefix) =>
        Pao.Engine.Log.Info($"{prefix}\n{new StackTrace(skipFrames: 1, fNeedFileInfo: true)}");
}
