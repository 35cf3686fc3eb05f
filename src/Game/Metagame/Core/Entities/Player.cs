/*
 * Reads and writes the nickname directly on its PlayerState, so the class keeps no value of its
 * own, and checks a new one for emptiness first.
 */
using Skyline.Metagame.Core.SavedGame;
using Skyline.Utilities;

namespace Skyline.Metagame.Core.Entities;

/// <summary>The player's profile.</summary>
public sealed class Player(PlayerState state)
{
    private readonly PlayerState _state = AssertUtils.Required(state);

    public string? Nickname => _state.Nickname;

    public void ChangeNickname(string nickname)
    {
        AssertUtils.NotEmpty(nickname, nameof(nickname));
        _state.Nickname = nickname;
    }
}
