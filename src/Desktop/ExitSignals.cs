using System.Runtime.InteropServices;

/// <summary>Turns the system's requests to end, such as Ctrl+C, a logout or a closed terminal, into the ordinary way out.</summary>
internal sealed class ExitSignals : IDisposable
{
    private static readonly PosixSignal[] Signals = [PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP];

    private readonly ManualResetEventSlim _isOver = new();
    private readonly PosixSignalRegistration[] _registrations;

    public ExitSignals(Action quit) => _registrations =
    [
        .. Signals.Select(signal => PosixSignalRegistration.Create(signal, request =>
        {
            request.Cancel = true;
            quit();

            // Windows ends the process as soon as this returns.
            if (OperatingSystem.IsWindows())
            {
                _isOver.Wait();
            }
        })),
    ];

    public void Dispose()
    {
        _isOver.Set();
        Array.ForEach(_registrations, static registration => registration.Dispose());
    }
}
