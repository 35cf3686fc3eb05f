using System.Globalization;
using Newtonsoft.Json;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Services.Device;
using Skyline.Services.Sessions;

namespace Skyline.Services.Reporting;

/// <summary>Logs startup steps with time and free memory, to find where players drop out.</summary>
public static class TechFunnelLogger
{
    private static Run? _run;

    /// <summary>Off by default.</summary>
    public static bool IsEnabled { get; set; }

    /// <summary>If null, steps go to the log only.</summary>
    public static TechFunnelLoggerConfig? Config { get; set; }

    private static Run Current => _run?.Game == Runtime.Current ? _run : _run = new Run(Runtime.Current);

    public static void WriteEvent(string eventName)
    {
        if (IsEnabled)
        {
            Current.Write(eventName);
        }
    }

    /// <summary>Writes a step only the first time it comes.</summary>
    public static void WriteEventOnes(string eventName)
    {
        if (IsEnabled && Current.IsFirst(eventName))
        {
            Current.Write(eventName);
        }
    }

    /// <summary>The logger's state for one game run.</summary>
    private sealed class Run(Runtime game)
    {
        private readonly Network _network = new(game.Clock);
        private readonly HashSet<string> _written = [];

        /// <summary>The first step is written before this start is counted.</summary>
        private readonly long _session = new LaunchCounter(game.Preferences).SessionCount + 1;

        /// <summary>Steps that come before the attribution service runs wait here.</summary>
        private readonly Queue<(string Name, string Data)> _pending = [];

        public Runtime Game { get; } = game;

        public bool IsFirst(string eventName) => _written.Add(eventName);

        public void Write(string eventName)
        {
            var milliseconds = (int)Math.Round(Game.Clock.RealTime * 1000);
            var freeMegabytes = DeviceMemory.GetDeviceAvailableMemoryMb();
            var isSent = Game.Clock.UtcNow < Config?.LogToAttributionEndDateUtc;
            var name = $"TF.{eventName}";
            if (isSent)
            {
                var data = new { IsOnline = _network.IsReachable, Session = _session, Timestamp = milliseconds, FreeRAM = freeMegabytes };
                _pending.Enqueue((name, JsonConvert.SerializeObject(data)));
            }

            Log.Print(string.Create(CultureInfo.InvariantCulture, $"[TechFunnelLogger]: {name}=({milliseconds}, {freeMegabytes})"));
            if (isSent && AttributionAnalytics.IsInitialized)
            {
                SendPending();
            }
        }

        private void SendPending()
        {
            while (_pending.TryDequeue(out var step))
            {
                var parameters = new Dictionary<string, object?> { ["EventName"] = step.Name, ["EventData"] = step.Data };
                AttributionAnalytics.TrackDebugTechFunnelEvent(parameters);
                Log.Info($"[TechFunnelPipe]: {step.Name}, data = {JsonConvert.SerializeObject(parameters)}");
            }
        }
    }
}
