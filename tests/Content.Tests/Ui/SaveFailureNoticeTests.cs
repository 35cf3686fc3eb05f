using Skyline.Content.Configuration;
using Skyline.Content.Ui.Kit;
using Skyline.Content.Ui.Startup;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Scenes;
using Skyline.Engine.Storage;
using Skyline.TestSupport;

namespace Skyline.Content.Tests.Ui;

public sealed class SaveFailureNoticeTests
{
    [Fact]
    public void The_player_is_told_for_as_long_as_saving_fails()
    {
        var folder = new DataFolder(Directory.CreateTempSubdirectory("skyline-notice").FullName);
        using (var game = new Runtime(new ManualTimeSource(), new Preferences(folder)))
        {
            var notice = new SaveFailureNotice(new UiKit(PhraseBook.Load(), new UiIcons()));
            game.Scenes.Add(new SceneObject("Notice").Add(notice).Object);
            using var log = new LogLines();
            var obstacle = Directory.CreateDirectory(folder.PathOf("preferences.json.new"));
            game.Preferences.Set("cash", 5);

            var shown = Enumerable.Range(0, 300).Select(_ => Frame()).ToList();
            obstacle.Delete();

            Assert.StartsWith("Error: Preferences were not saved", Assert.Single(log));
            Assert.DoesNotContain(false, shown);
            Assert.False(Frame());
            Assert.Equal(5, new Preferences(folder).GetInt("cash"));

            bool Frame()
            {
                game.Preferences.Save();
                game.Frame(0.1f);
                return notice.IsShown;
            }
        }

        Directory.Delete(folder.Path, recursive: true);
    }
}
