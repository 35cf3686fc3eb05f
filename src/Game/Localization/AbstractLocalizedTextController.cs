using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Scenes;

namespace Skyline.Localization;

/// <summary>Keeps a label's text in the player's language.</summary>
public abstract class AbstractLocalizedTextController : Component
{
    /// <summary>The argument for the placeholder {0}.</summary>
    public string? Parameter { get; set; }

    public LocalizedFrasesDatabase? Database { get; init; }

    public string? Key { get; set; }

    /// <summary>The phrase that is shown.</summary>
    public LocalizedFrase? Frase { get; set; }

    public void SetKey(string? key)
    {
        Key = key;
        FindFrase();
        SetLanguage();
    }

    public virtual void SetLanguage()
    {
        if (Frase is not null)
        {
            SetText(Frase.GetValue([Parameter]));
            SetFont();
        }
    }

    public abstract void SetText(string text);

    public abstract void SetFont();

    protected override void OnCreated()
    {
        FindFrase();
        Database?.AddSetLanguageEvent(SetLanguage);
    }

    protected override void OnEnabled() => SetLanguage();

    protected override void OnDestroyed() => Database?.RemoveSetLanguageEvent(SetLanguage);

    private void FindFrase()
    {
        if (Database is not null)
        {
            Frase = Database.GetFrase(Key);
            if (Frase is null && !string.IsNullOrEmpty(Key))
            {
                Log.Error($"There is no phrase '{Key}' for {this}.");
            }
        }
    }
}
