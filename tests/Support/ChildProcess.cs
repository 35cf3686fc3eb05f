using System.Diagnostics;

namespace Skyline.TestSupport;

/// <summary>Starts programs that end with the test, however it ends.</summary>
internal static class ChildProcess
{
    // The input closes when the test disposes of the process, and also when the tests' own process is killed.
    private const string EndWithInput = """exec 3<&0; { read -r _ <&3; kill -9 $$; } >/dev/null 2>&1 & exec "$@" 3<&- </dev/null""";

    public static Process Start(ProcessStartInfo start)
    {
        if (!OperatingSystem.IsWindows())
        {
            string[] arguments = ["-c", EndWithInput, "sh", start.FileName, .. start.ArgumentList];
            start.FileName = "sh";
            start.ArgumentList.Clear();
            Array.ForEach(arguments, start.ArgumentList.Add);
            start.RedirectStandardInput = true;
        }

        return Process.Start(start)!;
    }
}
