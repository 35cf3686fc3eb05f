using Skyline.Configuration;
using Skyline.Configuration.Settings;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Controls;

namespace Skyline.Ui.Links;

/// <summary>Links buttons to the privacy policy and the terms of use; without an address a button is hidden.</summary>
public sealed class PrivacyButtons : Component
{
    private ServiceData _data = null!;

    public required IReadOnlyList<Button> Privacy { get; init; }

    public required IReadOnlyList<Button> Terms { get; init; }

    [Inject]
    public void Construct(IConfigProviderService configProvider) => _data = configProvider.Get<ServiceData>()!;

    protected override void OnCreated()
    {
        AddLinks(Privacy, _data.PrivacyUrl);
        AddLinks(Terms, _data.TermsUrl);
    }

    private static void AddLinks(IReadOnlyList<Button> buttons, string url)
    {
        foreach (var button in buttons)
        {
            button.Clicked += button.Object.Add(new Link { Url = url }).OpenUrl;
            button.Object.IsActive = url != "";
        }
    }
}
