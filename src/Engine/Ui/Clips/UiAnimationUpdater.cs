/*
 * Holds the playing animators, advances each one per call, and drops the stopped ones after the
 * loop, so indices stay valid during it.
 */
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Core.Time;

namespace Skyline.Engine.Ui.Clips;

/// <summary>Advances all playing UI animations once per frame.</summary>
internal sealed class UiAnimationUpdater
{
    private readonly List<UiAnimator> _players = [];

    public void Add(UiAnimator player)
    {
        if (!_players.Contains(player))
        {
            _players.Add(player);
        }
    }

    public void Advance(Clock clock)
    {
        // Fixed up front, so an animator added by a handler during the loop first advances in the
        // next call.
        var count = _players.Count;
        for (var i = 0; i < count; i++)
        {
            var player = _players[i];
            if (!player.IsPlaying)
            {
                continue;
            }

            // A failing animator is logged and the others still advance.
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
