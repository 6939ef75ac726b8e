using Lanterns.Platform;

namespace Lanterns.Tests.Platform;

public class DataTests
{
    [Fact]
    public void Json_for_people_has_a_line_a_member_and_brackets_on_their_own()
    {
        string text = JsonWriter.Write(
            w => w.Add("UID", 7).Array("item", [1, 2]).Object("empty", _ => { }).Add("name", "Ann \"☆\""), forPeople: true);

        Assert.Equal(
            "{\r\n\t\"UID\": 7,\r\n\t\"item\": \r\n\t[\r\n\t\t1,\r\n\t\t2\r\n\t],\r\n\t\"empty\": \r\n\t{\r\n\t},\r\n\t" +
            "\"name\": \"Ann \\\"☆\\\"\"\r\n}",
            text);
        Json json = Json.Parse(text);
        Assert.Equal(("Ann \"☆\"", 2, 7), (json["name"].Text, json["item"][1].Int, json["UID"].Int));
        Assert.Equal("""{"half":"�"}""", JsonWriter.Write(static w => w.Add("half", "🏮"[..1])));
    }

    [Fact]
    public void Json_reads_other_kinds_as_nothing_and_knows_two_truths()
    {
        Json json = Json.Parse("""{"a":0.5,"b":true,"c":"7","d":-1.9,"a2":1e99,"a2":2}""");

        Assert.Equal((false, true), (json["a"].Flag, json["a"].ExactFlag));
        Assert.True(json["b"].Flag);
        Assert.Equal((0, -1, 2), (json["c"].Int, json["d"].Int, json["a2"].Int));
        Assert.Equal(6, json.Members.Count());
        Assert.False(Json.Parse("{\"a\":").Exists);
    }

    [Theory]
    [InlineData("/Data/KZ_NoticeTable.json", true)]
    [InlineData("../preferences.json", false)]
    [InlineData("Image/../../x", false)]
    [InlineData("..\\x", false)]
    [InlineData("C:/x", false)]
    [InlineData("/", false)]
    [InlineData("KZ_SaveData.dat.new/x.kzb", false)]
    public void A_name_never_leads_out_of_its_folder(string name, bool isGood) =>
        Assert.Equal(isGood, new Folder(Path.GetTempPath()).PathOf(name) != null);

    [Fact]
    public void A_download_from_an_unusable_address_fails_instead_of_being_done()
    {
        using var test = new TestGame();
        using Download download = test.Game.Web.Download(test.Game.Folders.Saved, [[new("http://", "Icon/a.kzb")]]);

        test.Game.Web.WaitForAnswers(static () => 0);

        Assert.NotNull(Assert.Single(download.Take()).Error);
        Assert.False(download.IsDone);
    }

    [Theory]
    [InlineData("mailto:crew@lanterns.example", "mailto:crew@lanterns.example?subject=Fire%20%26%20water&body=1%0A2")]
    [InlineData("mailto:crew@lanterns.example?attach=/home/bob/diary", null)]
    [InlineData("file:///home/bob/diary", null)]
    public void A_letter_goes_to_whom_it_names_and_takes_nothing_along(string link, string? opened)
    {
        using var test = new TestGame();

        test.Game.WriteMail(link, "Fire & water", "1\n2");

        Assert.Equal(opened, ((NoBrowser)test.Game.Browser).Opened.FirstOrDefault());
    }
}
