using Skyline.Engine.Core;
using Skyline.Metagame.Core.Info;

namespace Skyline.Services.Reporting;

// The events of the program itself and of its settings.
public sealed partial class Analytics
{
    public static void GameLoaded()
    {
        var screen = Runtime.Current.Ui.ScreenSize;
        Product(
            AnalyticEvent.GameLoaded, ("Duration", (int)Math.Round(Runtime.Current.Clock.RealTime * 1000)), ("RAM", Ram),
            ("ScreenResolution", new Dictionary<string, int> { ["Width"] = (int)screen.X, ["Height"] = (int)screen.Y }));
    }

    public static void ControlGroup() => Instance?.Plain(AnalyticEvent.ControlGroup, Instance._tokens.ControlGroupEventToken);

    public static void GoodPerformanceDetected()
    {
        Product(AnalyticEvent.GoodPerformanceDetected);
        Instance?.AppAnalyticEvent(AnalyticEvent.GoodPerformanceDetected, data: null);
    }

    public static void NetworkConnectionErrorPopupShown() => Product(AnalyticEvent.NetworkConnectionErrorPopupShown);

    public static void MusicToggledEvent(bool value) => Product(AnalyticEvent.MusicToggled, ("IsEnabled", value));

    public static void SoundToggledEvent(bool value) => Product(AnalyticEvent.SoundToggled, ("IsEnabled", value));

    public static void DebugPanelVisibilityChanged(bool isVisible) =>
        Product(AnalyticEvent.DebugPanelVisibilityChanged, ("IsVisible", isVisible));

    public static void ApplicationLanguageChanged(string previous, string current) =>
        Product(AnalyticEvent.ApplicationLanguageChanged, ("PreviousLanguage", previous), ("CurrentLanguage", current));

    public static void SocialNetworkButtonPressed(string screen, string network) =>
        Product("SocialNetworkButtonPressed", ("Screen", screen), ("SocialNetworkName", network));
}
