using Skyline.Engine.Core.Diagnostics;

namespace Skyline.Engine.Tests.Core;

public sealed class LogTests
{
    [Fact]
    public void A_console_that_cannot_be_written_ends_nothing()
    {
        var (output, errors) = (Console.Out, Console.Error);
        using var full = new StreamWriter(new FullDisk()) { AutoFlush = true };
        Console.SetOut(full);
        Console.SetError(full);
        try
        {
            Log.Info("Saved");
            Log.Error("Not saved", new IOException("No space left"));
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
