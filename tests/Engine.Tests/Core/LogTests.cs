/*
 * Checks what Log writes to the console and that a failing console does not disturb the caller.
 * Both tests pass a writer to Write, which puts it in place of the process-wide console streams,
 * logs one message of each kind and restores the streams even after an error.
 */
using Skyline.Engine.Core.Diagnostics;

namespace Skyline.Engine.Tests.Core;

public sealed class LogTests
{
    [Fact]
    public void The_console_shows_what_went_wrong_and_what_was_asked_for()
    {
        using var shown = new StringWriter { NewLine = "\n" };
        Write(shown);
        // "Loaded" is missing: Info stays off the console, while Print appears there under the
        // Info label.
        Assert.Equal("[Info] 5 ms a frame\n[Warning] The disk is nearly full\n[Error] Not saved\n", shown.ToString());
    }

    [Fact]
    public void A_console_that_cannot_be_written_ends_nothing()
    {
        // AutoFlush makes each message reach the full disk at once, inside the Log call under
        // test.
        using var full = new StreamWriter(new FullDisk()) { AutoFlush = true };
        Write(full);
    }

    private static void Write(TextWriter console)
    {
        var (output, errors) = (Console.Out, Console.Error);
        Console.SetOut(console);
        Console.SetError(console);
        try
        {
            Log.Info("Loaded");
            Log.Print("5 ms a frame");
            Log.Warning("The disk is nearly full");
            Log.Error("Not saved");
        }
        finally
        {
            Console.SetOut(output);
            Console.SetError(errors);
        }
    }

    private sealed class FullDisk : MemoryStream
    {
        public override void Write(ReadOnlySpan<byte> buffer) => throw new IOException("No space left");

        public override void Write(byte[] buffer, int offset, int count) => throw new IOException("No space left");
    }
}
