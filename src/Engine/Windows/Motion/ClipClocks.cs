/*
 * Keeps the players that are running and advances each once per call; stopped ones are swept out
 * at the end.
 */
using Skyline.Engine.Diagnostics;
using Skyline.Engine.Time;

namespace Skyline.Engine.Windows.Motion;

/// <summary>Moves all playing clips on, in the frame's moment for clips.</summary>
internal sealed class ClipClocks
{
    private readonly List<ClipPlayer> _players = [];

    public void Add(ClipPlayer player)
    {
        // A player stopped and restarted before the sweep is still listed; twice in the list, it
        // would run at double speed.
        if (!_players.Contains(player))
        {
            _players.Add(player);
        }
    }

    public void Advance(Clock clock)
    {
        // Players added by a handler during the loop wait for the next call.
        var count = _players.Count;
        for (var i = 0; i < count; i++)
        {
            var player = _players[i];
            if (!player.IsPlaying)
            {
                continue;
            }

            try
            {
                player.Advance(clock);
            }
            catch (Exception error)
            {
                Log.Error(player.ToString(), error);
            }
        }

        _players.RemoveAll(static p => !p.IsPlaying);
    }
}
