using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Units.Player;

/// <summary>Offers to bring a hero back: the request is put together, then started.</summary>
public interface IReviveCharacterRequest
{
    void Reset();

    IReviveCharacterRequest Build(CharacterId characterToRevive);

    /// <summary>What the popup's first button does.</summary>
    IReviveCharacterRequest SetFirstOptionAction(Action? action);

    IReviveCharacterRequest SetPlacement(string adPlacement);

    /// <summary>Hears whether an advertisement was ready on a click, and the one that was watched to its end.</summary>
    IReviveCharacterRequest SetAdsOptionAction(Action<bool>? onClick, Action<string>? onSuccess);

    /// <summary>Shows the popup after some seconds.</summary>
    void Start(float showScreenDelay);
}
