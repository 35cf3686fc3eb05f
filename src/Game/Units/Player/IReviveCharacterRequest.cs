using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Units.Player;

/// <summary>Builder of the popup that offers to revive a hero.</summary>
public interface IReviveCharacterRequest
{
    void Reset();

    IReviveCharacterRequest Build(CharacterId characterToRevive);

    /// <summary>What the popup's first button does.</summary>
    IReviveCharacterRequest SetFirstOptionAction(Action? action);

    IReviveCharacterRequest SetPlacement(string adPlacement);

    /// <summary>Sets the callbacks for a click (with whether an ad was ready) and for a completed ad.</summary>
    IReviveCharacterRequest SetAdsOptionAction(Action<bool>? onClick, Action<string>? onSuccess);

    /// <summary>Shows the popup after some seconds.</summary>
    void Start(float showScreenDelay);
}
